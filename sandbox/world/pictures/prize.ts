const coin = (x: number, y: number, radius: number) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="#FCAF26"/><circle cx="${x}" cy="${y}" r="${radius - 4}" fill="none" stroke="#8A5600" stroke-width="2"/><path d="M${x - radius / 3} ${y - radius / 3}h${radius / 1.5}M${x} ${y - radius / 3}v${radius * 0.75}" stroke="#5C3900" stroke-width="5" stroke-linecap="round"/>`;

const parts: Readonly<Record<string, string>> = {
  coins: `${coin(42, 70, 24)}${coin(76, 48, 28)}`,
  ticket:
    '<path d="M16 38h88v14a8 8 0 0 0 0 16v14H16V68a8 8 0 0 0 0-16z" fill="#038674"/><path d="M42 40v40" stroke="#fff" stroke-width="3" stroke-dasharray="5 5"/><path d="M56 74l28-28" stroke="#fff" stroke-width="5" stroke-linecap="round"/><circle cx="60" cy="50" r="5" fill="#fff"/><circle cx="80" cy="70" r="5" fill="#fff"/>',
  gift: '<path d="M22 56h76v44H22z" fill="#D84009"/><path d="M16 42h88v16H16z" fill="#FF8C5F"/><path d="M53 42h14v58H53z" fill="#FFD78A"/><path d="M60 42c-30 0-26-26-12-22 8 2 12 14 12 22zm0 0c30 0 26-26 12-22-8 2-12 14-12 22z" fill="none" stroke="#FFD78A" stroke-width="6"/>',
  star: '<path d="M60 18l12.6 26.6 29.2 3.8-21.4 20.2 5.4 29L60 83.4 34.2 97.6l5.4-29L18.2 48.4l29.2-3.8z" fill="#FFD78A" stroke="#FCAF26" stroke-width="4" stroke-linejoin="round"/>',
};

export const prizePicture = (name: string) =>
  parts[name] &&
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 120 120"><circle cx="60" cy="60" r="60" fill="#fff"/>${parts[name]}</svg>`;
