import { readFileSync } from 'node:fs';
import type { RestCall, Service } from '../service';
import { brands } from '../world/catalog/brands';
import type { Brand, MerchantKey } from '../world/catalog/goods/brand';
import { slug } from '../world/catalog/slug';
import { merchantLogo } from '../world/pictures/merchantLogo';
import { packShot } from '../world/pictures/packShot';
import { prizePicture } from '../world/pictures/prize';
import { initialLogo, providerLogo } from '../world/pictures/providerLogo';
import {
  banner,
  brandSign,
  cashStrip,
  categoryPicture,
  landing,
  type Shelf,
  serviceSigns,
  smallShelf,
  strip,
} from '../world/pictures/scenes';
import { streetMap } from '../world/pictures/streetMap';
import { supplierLogo } from '../world/pictures/supplierLogo';

/**
 * Real services send photos, and a browser shows a photo much faster than a drawing. So when speed is measured, this
 * one photo replaces all drawings.
 */
const photo = process.env.STORELINE_PHOTO && readFileSync(process.env.STORELINE_PHOTO);

const picture = (svg: string | undefined) => {
  if (!svg) return new Response('There is no such picture.', { status: 404 });
  const type = photo ? 'image/png' : 'image/svg+xml';
  return new Response(photo || svg, { headers: { 'content-type': type, 'cache-control': 'public, max-age=86400' } });
};

const drawn =
  (draw: (name: string) => string | undefined) =>
  ({ path }: RestCall) =>
    picture(draw(String(path.file).replace(/\.(svg|png)$/, '')));

const ofBrand = (draw: (brand: Brand) => string) => (name: string) => {
  const brand = brands.find((one) => slug(one.name) === name);
  return brand && draw(brand);
};

const productPicture = ofBrand(({ name, pack }) => packShot({ ...pack, name: name.toUpperCase() }));

const forStock = ['Putix', 'Patako', 'Gatasa', 'Krispoy'];
const forCredit = ['Kapehan', 'Sodali', 'Maniko', 'Tubigan'];
const forServices = ['Krispoy', 'Jusito', 'Sigla', 'Kapehan'];

const landings: Record<string, string> = {
  'stock-fil': landing(forStock, ['HATID ANG STOCK', 'SA TINDAHAN MO']),
  'stock-eng': landing(forStock, ['STOCK COMES', 'TO YOUR STORE']),
  'credit-fil': landing(forCredit, ['ORDER NGAYON', 'BAYAD MAMAYA']),
  'credit-eng': landing(forCredit, ['ORDER NOW', 'PAY LATER']),
  'services-fil': landing(forServices, ['BENTA NG LOAD', 'DAGDAG KITA']),
  'services-eng': landing(forServices, ['SELL LOAD', 'EARN MORE']),
};

const shelves: Record<string, Shelf> = {
  'morning-deals': [['Putix', 'Patako', 'Gatasa']],
  coffee: [['Kapehan', 'Barakita', 'Bakita'], '#F0D3B5', '#D9B48E'],
  drinks: [['Sodali', 'Jusito', 'Tubigan'], '#CFEAF5', '#A9D5E8'],
  snacks: [['Krispoy', 'Biskota', 'Patako'], '#FFE08A', '#F4C65A'],
  cans: [['Dagatin', 'Tunara', 'Karnela'], '#DDE9F7', '#B9D0EA'],
  laundry: [['Putix', 'Bulabok'], '#D6EFE9', '#A8D8CC'],
  care: [['Linisa', 'Buhokay', 'Ngitiko'], '#F7D6E0', '#E9B3C5'],
  noodles: [['Sabawan', 'Pansitin'], '#FFE3D1', '#F2BE9C'],
};

/** Wide pictures for the top of a message. */
const strips: Record<string, string> = {
  'morning-deals': strip(['Putix', 'Kapehan', 'Gatasa', 'Patako', 'Barakita']),
  coffee: strip(['Bakita', 'Kapehan', 'Barakita', 'Gatasa', 'Sigla'], '#F0D3B5', '#D9B48E'),
  rider: cashStrip,
};

const map = ({ query }: RestCall) => {
  const [latitude = 0, longitude = 0] = String(query.center).split(',').map(Number);
  const [width = 0, height = 0] = String(query.size).split('x').map(Number);
  return picture(streetMap(latitude, longitude, Number(query.zoom), width, height));
};

export default {
  rest: { GEOCODING_BASE_URL: { 'GET staticmap': map } },
  pages: {
    '/favicon.ico': () => picture(merchantLogo('direct')),
    '/pictures/products/:file': drawn(productPicture),
    '/pictures/brands/:file': drawn(productPicture),
    '/pictures/recommendations/recommended-products/:file': drawn(ofBrand(brandSign)),
    '/pictures/providers/:file': drawn(providerLogo),
    '/pictures/prizes/:file': drawn(prizePicture),
    '/pictures/challenge/:file': drawn(() => prizePicture('coins')),
    '/pictures/suppliers/:file': drawn(supplierLogo),
    '/pictures/initials/:file': drawn(initialLogo),
    '/pictures/merchants/:file': drawn((key) => merchantLogo(key as MerchantKey)),
    '/pictures/categories/:file': drawn((category) => {
      const brand = brands.find((one) => slug(one.category) === category);
      return brand && categoryPicture(brand.name);
    }),
    '/pictures/landing/:file': drawn((name) => landings[name]),
    '/pictures/banners/:file': (call) =>
      drawn((name) => shelves[name] && banner(shelves[name], call.query.words))(call),
    '/pictures/messages/:file': drawn(
      (name) => strips[name] ?? ofBrand((brand) => strip(Array(5).fill(brand.name)))(name),
    ),
    '/pictures/small/:file': drawn((name) => (shelves[name] ? smallShelf(shelves[name]) : serviceSigns[name])),
  },
} satisfies Service;
