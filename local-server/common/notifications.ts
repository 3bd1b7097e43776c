/*
 * Holds notifications in a queue until a client collects them, and keeps a register of phones by
 * their push token. The page from `sendPage` posts to the same route as any other sender; that
 * route checks the body and hands it to `notify`, which other areas can call too. Collecting
 * empties the queue, so each notification is handed out once. The register is separate: nothing
 * here looks at a phone, its owner or its permission before a notification is queued.
 */
import { html } from 'hono/html'
import { z } from 'zod'
import { body, found, randomToken } from '../http'
import { page } from '../pages'
import { forbidden, type Area, type World } from '../world'

/**
 * An empty object is enough: it becomes the title "Kivo" with an empty body and no `data`. A key
 * that isn't listed is refused.
 */
const notification = z.strictObject({
  title: z.string().default('Kivo'),
  body: z.string().default(''),
  data: z.record(z.string(), z.json()).optional(),
})

const registration = z.strictObject({
  registration_token: z.string().min(1),
  platform: z.enum(['ios', 'android']),
  has_permission: z.boolean(),
  user_id: z.number().optional(),
  app: z.string().optional(),
})

/**
 * `notify` and the collecting route both pass this same function to `world.state`, so that they
 * work on one list. Its type is the schema's output, in which the defaults are already filled in.
 */
const unsent = (): (z.infer<typeof notification> & { id: string })[] => []

/** Any area can send one. It waits until an open app collects it. */
export function notify(world: World, sent: z.infer<typeof notification>) {
  world.state(unsent).push({ ...sent, id: randomToken() })
}

/**
 * The script leaves `data` undefined when the field is blank, and `JSON.stringify` then drops the
 * key, which the schema allows. JSON that can't be parsed throws before the request and shows as
 * "Not sent".
 */
const sendPage = () =>
  page(
    'Notifications',
    html`<style>
        form,
        label {
          display: grid;
          gap: 4px;
        }
        form {
          gap: 16px;
        }
        input,
        textarea,
        button {
          font: inherit;
          padding: 12px 16px;
          border: 1px solid #82879c;
          border-radius: 16px;
        }
        button {
          border: 0;
          background: #5c59f3;
          color: white;
          font-weight: 500;
          cursor: pointer;
        }
      </style>
      <p>It shows in the open app as a banner that you can press. The Canadian app takes no notifications.</p>
      <form>
        <label>Title <input name="title" value="Kivo" required /></label>
        <label>Text <input name="body" value="You have a new message." /></label>
        <label
          >Data, as JSON
          <textarea name="data" rows="4">{ "name": "sample", "redirect_screen": "Dashboard" }</textarea>
        </label>
        <button>Send the notification</button>
        <output></output>
      </form>
      <script>
        document.forms[0].onsubmit = async (event) => {
          event.preventDefault()
          const fields = Object.fromEntries(new FormData(event.target))
          const output = document.querySelector('output')
          try {
            const body = JSON.stringify({
              ...fields,
              data: fields.data.trim() ? JSON.parse(fields.data) : undefined,
            })
            const response = await fetch('/local/notifications', { method: 'POST', body })
            output.value = response.ok ? 'Sent. Go back to the app.' : (await response.json()).message
          } catch (error) {
            output.value = 'Not sent: ' + error.message
          }
        }
      </script>`,
  )

/** `POST /local/notifications` sends `{ title, body, data }`; `GET /local/push-tokens` lists the registered phones. */
export const notifications: Area = (world) => {
  // Keyed by registration token, so a phone can't be listed twice. `user_id` is optional in the
  // request but required here, because the route fills it in.
  const phones = new Map<string, z.infer<typeof registration> & { id: number; user_id: number }>()
  let lastId = 0

  world.api.post('/push_notification_tokens', async (c) => {
    const member = world.member(c)
    const phone = await body(c, registration)
    // Without a `user_id` the caller is meant: for member 7, nothing or 7 passes and 8 is refused.
    // Nothing returns here, so `forbidden` has to throw.
    if ((phone.user_id ?? member.id) !== member.id) forbidden()
    // A phone belongs to whoever registered it last.
    const id = phones.get(phone.registration_token)?.id ?? ++lastId
    // `id` and `user_id` come after the spread so that they win over what was sent. If member 7
    // registers a token as id 1 and member 8 registers it again, it keeps id 1 but belongs to 8,
    // and 7 can no longer delete it.
    phones.set(phone.registration_token, { ...phone, id, user_id: member.id })
    return c.json({ id }, 201)
  })

  world.api.delete('/push_notification_tokens/:id', (c) => {
    const member = world.member(c)
    // The map is keyed by token, so an id needs a search. Ids are compared as text: "1" finds id
    // 1, "01" finds nothing.
    const phone = found([...phones.values()].find(({ id }) => String(id) === c.req.param('id')))
    if (phone.user_id !== member.id) forbidden()
    phones.delete(phone.registration_token)
    return c.body(null, 204)
  })

  // These routes ask for no member. Collecting uses `splice(0)`, which returns the entries and
  // empties the shared array in place, so `notify` goes on filling the same one.
  world.local
    .get('/push-tokens', (c) => c.json([...phones.values()]))
    .get('/notifications', (c) => c.html(sendPage()))
    .post('/notifications', async (c) => {
      notify(world, await body(c, notification))
      return c.json({})
    })
    .post('/notifications/collect', (c) => c.json(world.state(unsent).splice(0)))
}
