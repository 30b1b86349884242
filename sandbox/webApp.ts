import { readdir, readFile, stat, writeFile } from 'node:fs/promises';
import { extname, join, resolve } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';

const COMPRESSED_TYPES = ['.css', '.html', '.js', '.json', '.svg', '.ttf'];
const BROTLI_QUALITY = 6;
/** Folders of the build whose file names change with their content. */
const HASHED = /^\/(_expo|assets)\//;

/** The app's own host. The frames of its web pages lie below it. */
const APP_HOST = 'vantoro.localhost';

/**
 * Chromium draws frames of another site blurred while it plays a phone's screen, and every name below "localhost"
 * counts as a site: there the app moves to a host that its frames can share. Other browsers may not know the name.
 */
function moveToOwnHost(app: FastifyInstance): void {
  app.addHook('onRequest', async ({ headers, method, url }, reply) => {
    const opensApp =
      method === 'GET' && headers['sec-fetch-dest'] === 'document' && !/^\/(~|sandbox)\//.test(url);
    const isPlain = /^localhost(?::|$)/.test(headers.host ?? '');
    if (isPlain && opensApp && /Chrom(?:e|ium)\//.test(headers['user-agent'] ?? '')) {
      return reply.redirect(`http://${headers.host?.replace('localhost', APP_HOST)}${url}`);
    }
  });
}

/** Serves the app's web build, whose pages are all one. What isn't a page of the app goes to `elsewhere`. */
export async function serveWebApp(
  app: FastifyInstance,
  webRoot: string | undefined,
  elsewhere: (request: FastifyRequest, reply: FastifyReply) => FastifyReply,
): Promise<void> {
  if (webRoot) {
    moveToOwnHost(app);
    const root = resolve(webRoot);
    await compressFiles(root);
    // An ES module that Jest can't read, so it loads only where there is something to serve.
    await app.register(import('@fastify/static'), {
      root,
      preCompressed: true,
      cacheControl: false,
      setHeaders: (reply, path) => {
        const isHashed = HASHED.test(path.slice(root.length).replaceAll('\\', '/'));
        reply.header('cache-control', isHashed ? 'public, max-age=31536000, immutable' : 'no-cache');
      },
    });
  }
  app.setNotFoundHandler((request, reply) => {
    const isPage = /^\/(?!~\/|sandbox\/)/.test(request.url) && !HASHED.test(request.url);
    return webRoot && isPage && request.method === 'GET'
      ? reply.sendFile('index.html')
      : elsewhere(request, reply);
  });
}

/** Writes a small version beside each file that has none yet, or an older one. */
async function compressFiles(root: string): Promise<void> {
  const files = await readdir(root, { recursive: true, withFileTypes: true });
  await Promise.all(
    files
      .filter((file) => file.isFile() && COMPRESSED_TYPES.includes(extname(file.name)))
      .map((file) => compressFile(join(file.parentPath, file.name))),
  );
}

async function compressFile(path: string): Promise<void> {
  const { mtimeMs } = await stat(path);
  const compressed = await stat(`${path}.gz`).catch(() => undefined);
  if (compressed && compressed.mtimeMs >= mtimeMs) {
    return;
  }
  const content = await readFile(path);
  const quality = { params: { [constants.BROTLI_PARAM_QUALITY]: BROTLI_QUALITY } };
  await writeFile(`${path}.br`, await promisify(brotliCompress)(content, quality));
  await writeFile(`${path}.gz`, await promisify(gzip)(content));
}
