import { randomUUID } from 'node:crypto';
import { readFile } from 'node:fs/promises';
import { extname, join, resolve, sep } from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import type { Context } from 'hono';
import { bundler } from './bundler';
import { settingsOf } from './settings';
import { World } from './world/world';
import { worldCookie, worldIdOf, worldNamed } from './worlds';

const folder = resolve(process.env.STORELINE_WEB ?? 'dist/web');

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.css': 'text/css',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.map': 'application/json',
};

const packed = new Map<string, Promise<Buffer>>();

const fileResponse = async (path: string, accepted: string) => {
  const type = types[extname(path)] ?? 'application/octet-stream';
  const headers = {
    'content-type': type,
    'cache-control': 'public, max-age=31536000, immutable',
    vary: 'accept-encoding',
  };
  const respond = (body: Buffer, encoding?: string) =>
    new Response(new Uint8Array(body), { headers: { ...headers, ...(encoding && { 'content-encoding': encoding }) } });
  // The build has also compressed the scripts with Brotli. Browsers accept Brotli only over https or from this machine.
  const script = /\bbr\b/.test(accepted) && (await readFile(`${path}.br`).catch(() => undefined));
  if (script) return respond(script, 'br');
  if (/image\/(png|jpeg)/.test(type) || !/\bgzip\b/.test(accepted)) return respond(await readFile(path));
  if (!packed.has(path)) packed.set(path, readFile(path).then(promisify(gzip)) as Promise<Buffer>);
  return respond(await (packed.get(path) as Promise<Buffer>), 'gzip');
};

const fileAt = (path: string) => {
  try {
    return resolve(folder, `.${decodeURIComponent(path)}`);
  } catch {
    return '';
  }
};

const isFile = (path: string) => /\.\w+$/.test(path);

/** Sends the app's page with the settings of the browser's world. A browser without a world gets a new one. */
const page = async (c: Context) => {
  const known = worldIdOf(c.req.raw);
  // The sandbox keeps only a limited number of worlds. So it stores a new world when the app sends its first request,
  // and not when somebody only opens the page.
  const world = known ? worldNamed(known) : new World(randomUUID().slice(0, 8));
  const html = bundler
    ? await (await fetch(bundler, { headers: { accept: 'text/html' } })).text()
    : await readFile(join(folder, 'index.html'), 'utf8');
  const settings = JSON.stringify(settingsOf(world, new URL(c.req.url).origin)).replaceAll('<', '\\u003c');
  if (!known) c.header('set-cookie', `${worldCookie}=${world.id}; Path=/; Max-Age=31536000; SameSite=Lax`);
  c.header('cache-control', 'no-store');
  return c.html(html.replace('<head>', () => `<head><script>window.storelineSettings=${settings}</script>`));
};

export const serveApp = async (c: Context) => {
  const { path } = c.req;
  if (bundler && (isFile(path) || path.startsWith('/assets'))) {
    const { search } = new URL(c.req.url);
    // Asks for an answer that isn't compressed. `fetch` would unpack a compressed answer, but leave the header
    // `content-encoding`.
    const { body, status, headers } = await fetch(bundler + path + search, {
      headers: { 'accept-encoding': 'identity' },
    });
    // Leaves out the headers that keep a connection open, because the sandbox closes it after each answer.
    const passedOn = new Headers(headers);
    passedOn.delete('connection');
    passedOn.delete('keep-alive');
    return new Response(body, { status, headers: passedOn });
  }
  if (!isFile(path) || path === '/index.html') return page(c);
  const file = fileAt(path);
  return file.startsWith(folder + sep)
    ? fileResponse(file, c.req.header('accept-encoding') ?? '').catch(() => c.notFound())
    : c.notFound();
};
