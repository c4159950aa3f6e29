import { pagePaths } from '@/contract/paths/pages';
import type { RestCall, Service } from '../../service';
import { inLanguage, type Words } from '../../settings';
import { page } from '../pages';

const path = `${pagePaths.MINI_GAME_BASE_URL}mini-game/`;

/**
 * A page with a game, and a button about payments by QR code. The button adds "#redirect" to the page's URL, so the app
 * opens the screen that explains these payments.
 */
const game =
  (title: Words, hint: Words, script: string) =>
  ({ world }: RestCall) =>
    page(
      world,
      title,
      hint,
      '<style>#board { position: relative; height: 45vh; min-height: 180px; border-radius: 12px; background: #cff1ec; overflow: hidden } #board button { position: absolute; width: 56px; min-height: 56px; margin: 0; border-radius: 28px; background: #fcaf26 }</style>',
      '<p id="score">0</p><div id="board"></div>',
      `<button class="quiet" onclick="location.hash='redirect'">${inLanguage(world, ['Magpabayad gamit ang QR', 'Get paid by QR'])}</button>`,
      `<script>
        const board = document.getElementById('board');
        let score = 0;
        const win = () => { document.getElementById('score').textContent = ++score };
        const put = (label, x, y) => {
          const piece = document.createElement('button');
          piece.textContent = label;
          piece.style.left = x + '%';
          piece.style.top = y + '%';
          board.append(piece);
          return piece;
        };
        ${script}
      </script>`,
    );

const coins = `
  const coin = put('₱', 40, 35);
  coin.onclick = () => { win(); coin.style.left = Math.random() * 80 + '%'; coin.style.top = Math.random() * 65 + '%' };
`;

const pairs = `
  let open;
  ['A', 'B', 'C', 'D', 'B', 'D', 'A', 'C'].forEach((goods, place) => {
    const piece = put('?', (place % 4) * 24 + 4, place < 4 ? 12 : 55);
    piece.onclick = () => {
      if (piece === open || piece.disabled) return;
      piece.textContent = goods;
      if (!open) return (open = piece);
      const other = open;
      open = undefined;
      if (other.textContent === goods) { win(); piece.disabled = other.disabled = true }
      else setTimeout(() => { piece.textContent = other.textContent = '?' }, 600);
    };
  });
`;

/** Two small games for owners, without any prize. */
export default {
  pages: {
    [`${path}collect-the-coins/`]: game(
      ['Saluhin ang coins', 'Catch the coins'],
      ['Pindutin ang coin.', 'Tap the coin.'],
      coins,
    ),
    [`${path}blocks/`]: game(
      ['Pagparesin ang paninda', 'Match the goods'],
      ['Hanapin ang magkapares.', 'Find the pairs.'],
      pairs,
    ),
  },
} satisfies Service;
