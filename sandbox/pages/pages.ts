import { createReadStream } from 'node:fs';
import { basename, join } from 'node:path';
import type { Domain } from '../domain';
import { hotelPage } from './hotelPage';
import { helpPage, termsPage } from './infoPages';
import { privacyPage } from './privacyPage';
import { resultsPage } from './resultsPage';
import { reviewsPage } from './reviewsPage';
import { type Page, sendPage } from './sendPage';
import { readSite } from './site';

const FONTS = join(__dirname, '..', '..', 'public', 'fonts');
/** Airports that holidays of a market leave from. */
const holidayAirports: Readonly<Record<string, string>> = {
  de: 'FRA',
  es: 'MAD',
  fr: 'CDG',
  it: 'MXP',
  pt: 'LIS',
};

/** The brand's web sites, as far as the app opens them. Paying and booked trips have files of their own. */
export const pages: Domain = async (app, { sandbox }) => {
  app.get<{ Params: { file: string } }>('/fonts/:file', async ({ params }, reply) =>
    reply
      .type('font/woff2')
      .header('cache-control', 'public, max-age=86400')
      .send(createReadStream(join(FONTS, basename(params.file)))),
  );

  app.get<Page>('/s/hdp/search', async (request, reply) =>
    sendPage(reply, resultsPage(readSite(request, sandbox), request.query)),
  );

  for (const path of ['/holidays', '/serp']) {
    app.get<Page>(path, async (request, reply) => {
      const site = readSite(request, sandbox);
      const search = { destination: 'L1', origin: holidayAirports[site.language] ?? 'LGW', dateto: 'T,7,7' };
      return sendPage(reply, resultsPage(site, { ...search, ...request.query, search_mode: 'TO' }));
    });
  }

  for (const folder of ['/s/hdp', '']) {
    app.get<Page & { Params: { id: string; kind: string } }>(
      `${folder}/hotel-details/:id/:kind`,
      async (request, reply) => {
        const { id, kind } = request.params;
        if (kind === 'hotel-reviews') {
          return sendPage(reply, reviewsPage(readSite(request, sandbox), id));
        }
        const query = kind === 'flight-hotel' ? { search_mode: 'DP', ...request.query } : request.query;
        return sendPage(reply, hotelPage(readSite(request, sandbox), id, query));
      },
    );
  }

  app.get('/privacy', async (request, reply) => sendPage(reply, privacyPage(readSite(request, sandbox))));

  app.get<Page>('/assistance', async (request, reply) =>
    sendPage(reply, helpPage(readSite(request, sandbox), request.query.product)),
  );

  for (const path of ['/terms', '/my-bookings/terms', '/plus/terms']) {
    app.get(path, async (request, reply) => sendPage(reply, termsPage(readSite(request, sandbox))));
  }
};
