import { type Context, Hono } from 'hono';
import { bodyLimit } from 'hono/body-limit';
import { compress } from 'hono/compress';
import { type ServiceSetting, servicePaths } from '@/contract/paths/services';
import { serveApp } from './appFiles';
import { runOrHold } from './approval';
import { attend, type Env } from './attend';
import { callOf } from './call';
import { control } from './control';
import { buildGraphql, type GraphqlRequest, namesOf } from './graphql';
import { loadServices } from './loadServices';
import { withoutCards } from './requestLog';
import { answerRest, readBody, readRecord, refuse } from './rest';
import { Refusal, type RestCall, type Service, unauthenticated } from './service';
import { inLanguage } from './settings';
import { pathBelowWorld } from './worlds';

/** The largest request that the sandbox accepts, in bytes. The largest requests of the app are photos. */
const largestBody = 10 * 1024 * 1024;
const tooLarge = () => refuse(new Refusal('That is more than we can take.', { status: 413 }));

/** Serves everything at one URL: the app, the services, web pages, and the paths by which tests change the sandbox. */
export const createApp = () => {
  const services = loadServices();
  const app = new Hono<Env>({ getPath: (request) => pathBelowWorld(request.url) });
  app.use(compress());
  app.use(bodyLimit({ maxSize: largestBody, onError: tooLarge }));
  app.onError((error) => refuse(error));
  addGraphql(app, services);
  for (const service of services) {
    addRest(app, service);
    addPages(app, service);
  }
  app.route('/sandbox', control);
  app.all('/services/*', () => refuse(new Refusal('There is no such service.', { status: 404 })));
  app.get('/pages/*', (c) => c.notFound());
  app.get('*', serveApp);
  return app;
};

const addGraphql = (app: Hono<Env>, services: Service[]) => {
  const graphql = buildGraphql(services);
  app.post(servicePaths.API_URI, async (c) => {
    const request = await readRecord<GraphqlRequest>(c.req);
    const { query, variables } = request;
    if (typeof query !== 'string' || (variables && typeof variables !== 'object')) {
      throw new Refusal('A request has a query, and a record of variables.');
    }
    const call = callOf(c.req.raw);
    const entry = { names: namesOf(request), service: 'API_URI', fields: request.variables ?? {} };
    return attend(c, call, entry, async (trouble) => {
      if (trouble !== 'unauthenticated') return c.json(await graphql.answer(request, call));
      const { words, details } = unauthenticated();
      return c.json({ data: null, errors: [{ message: inLanguage(call.world, words), code: details.code }] });
    });
  });
};

const addRest = (app: Hono<Env>, service: Service) => {
  for (const [setting, routes] of Object.entries(service.rest ?? {})) {
    const base = servicePaths[setting as ServiceSetting];
    for (const [route, handler] of Object.entries(routes)) {
      const [method = '', path = ''] = route.split(' ');
      app.on(method, base + path, async (c) => {
        const call = await restCallOf(c, route);
        const called = c.req.path.slice(base.length);
        const entry = {
          names: [called, path, route],
          service: setting,
          fields: withoutCards({ ...call.query, ...call.body }),
        };
        return attend(c, call, entry, async (trouble) =>
          trouble === 'unauthenticated'
            ? refuse(unauthenticated())
            : answerRest(() => runOrHold(handler, call, trouble === 'approve'), call.world),
        );
      });
    }
  }
};

const addPages = (app: Hono<Env>, service: Service) => {
  for (const [path, show] of Object.entries(service.pages ?? {})) {
    app.on(['GET', 'POST'], path, async (c) => {
      const shown = await show(await restCallOf(c, path));
      return typeof shown === 'string' ? c.html(shown) : shown;
    });
  }
};

const restCallOf = async (c: Context<Env>, route: string): Promise<RestCall> =>
  Object.assign(callOf(c.req.raw), {
    route,
    path: c.req.param() as Record<string, string>,
    query: c.req.query(),
    body: await readBody(c.req),
  });
