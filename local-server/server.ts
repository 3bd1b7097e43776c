/*
 * Assembles the local server: the insurer's API, the outside services, the pages and the controls
 * under /local. `begin` builds one complete run, and `createServer` keeps the current one in
 * `running`. A reset puts a new run in its place, so whatever outlives a reset must read `running`
 * at the moment of use.
 */
import { Hono } from 'hono'
import { countryAreas } from './areas'
import { commonAreas } from './common/areas'
import { applyFaults, faultSchema, release, type Fault, type Line } from './faults'
import { habitsAtFirst, habitsSchema, withHabits } from './habits'
import { body, errorBody } from './http'
import { outsideAreas } from './outside/areas'
import { liveService } from './outside/liveService'
import { loginPage } from './pages/loginPage'
import { mailboxPage } from './pages/mailboxPage'
import { startPage } from './pages/startPage'
import { World, type Area, type OutsideCall } from './world'

/** A country's own answer to a path goes before the common one. */
function runAreas(world: World, moreAreas: Area[]) {
  const api = new Hono()
  // Hono tries handlers in the order they were added, so the countries come first. For another
  // country's request, `next` hands over to the later ones.
  for (const [country, areas] of countryAreas)
    for (const { method, path, handler } of world.run(areas))
      api.on(method, path, (c, next) => (world.isFor(c, country) ? handler(c, next) : next()))
  for (const { method, path, handler } of world.run([...commonAreas, ...outsideAreas, ...moreAreas]))
    api.on(method, path, handler)
  return api
}

function begin(reset: () => void, moreAreas: Area[]) {
  const world = new World()
  // The controls and `applyFaults` share this one array, so it is emptied in place and not
  // replaced. The same holds for `habits`.
  const faults: Fault[] = []
  const habits = habitsAtFirst()
  // Areas must run before the routers are mounted below, because `route` copies the routes that
  // exist by then.
  const api = runAreas(world, moreAreas)

  world.local
    .get('/outside', (c) => c.json(world.outsideCalls))
    // What a browser tells the services that no area plays.
    .post('/outside', async (c) => c.json(world.outsideCalls.push(...(await c.req.json<OutsideCall[]>()))))
    .get('/mailbox', (c) => c.html(mailboxPage(world.mailbox)))
    .post('/reset', (c) => {
      reset()
      return c.json({})
    })
    .post('/faults', async (c) => c.json(faults.push(await body(c, faultSchema))))
    .post('/release/:name', (c) => c.json(release(faults, c.req.param('name'))))
    .delete('/faults', (c) => c.json(faults.splice(0).length))
    .post('/habits', async (c) => c.json(Object.assign(habits, await body(c, habitsSchema))))

  const app = new Hono()
    .use('/api/*', applyFaults(faults), withHabits(habits))
    .use('/outside/*', applyFaults(faults))
    .use('/services/*', applyFaults(faults))
    .get('/', (c) => c.html(startPage()))
    .get('/login', (c) => c.html(loginPage(c.req.query('nextLocation'))))
    .route('/', world.host)
    .route('/api', api)
    .route('/outside', world.outside)
    .route('/local', world.local)
    .notFound((c) => c.json(errorBody(404, 'NOT_FOUND'), 404))
  return { app, world, faults }
}

/** The insurer's API and the outside services, afresh. It needs no port: tests call `fetch` directly. */
export function createServer(...moreAreas: Area[]) {
  const live = () => running.world.state(liveService)
  const reset = () => {
    // Before the swap, while `live` still finds the old world's sockets.
    live().drop()
    Object.assign(running, begin(reset, moreAreas))
  }
  const running = begin(reset, moreAreas)
  return {
    fetch: async (request: Request, line?: Line) => running.app.fetch(request, line),
    live,
    // A copy, so the caller's object stays out of the shared list.
    fault: (fault: Fault) => void running.faults.push({ ...fault }),
    // A getter, so it follows a reset. Whoever destructures it keeps the world of that moment.
    get world() {
      return running.world
    },
  }
}
