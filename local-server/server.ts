import { Hono } from 'hono'
import { areas } from './areas'
import { applyFaults, faultSchema, type Fault } from './faults'
import { body, errorBody } from './http'
import { mailboxPage, startPage } from './pages'
import { World, type Area } from './world'

function begin(reset: () => void, moreAreas: Area[]) {
  const world = new World()
  const faults: Fault[] = []
  for (const area of [...areas, ...moreAreas]) area(world)

  world.local
    .get('/outside', (c) => c.json(world.outsideCalls))
    .get('/mailbox', (c) => c.html(mailboxPage(world.mailbox)))
    .post('/reset', (c) => {
      reset()
      return c.json({})
    })
    .post('/faults', async (c) => c.json(faults.push(await body(c, faultSchema))))
    .delete('/faults', (c) => c.json(faults.splice(0).length))

  // A service that no area plays only takes note of what it gets.
  world.outside.post('/:service/:kind{.+}', async (c) => {
    world.outsideCalls.push({ ...c.req.param(), body: await c.req.json().catch(() => null) })
    return c.json({})
  })

  const app = new Hono()
    .use('/api/*', applyFaults(faults))
    .use('/outside/*', applyFaults(faults))
    .get('/', (c) => c.html(startPage()))
    .route('/api', world.api)
    .route('/outside', world.outside)
    .route('/local', world.local)
    .notFound((c) => c.json(errorBody(404, 'NOT_FOUND'), 404))
  return { app, world, faults }
}

/** The insurer's API and the outside services, afresh. It needs no port: tests call `fetch` directly. */
export function createServer(...moreAreas: Area[]) {
  const reset = () => {
    Object.assign(running, begin(reset, moreAreas))
  }
  const running = begin(reset, moreAreas)
  return {
    fetch: async (request: Request) => running.app.fetch(request),
    fault: (fault: Fault) => void running.faults.push({ ...fault }),
    get world() {
      return running.world
    },
  }
}

export type LocalServer = ReturnType<typeof createServer>
