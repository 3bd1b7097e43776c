/*
 * Holds notifications in a list until an app fetches them. They come in through `notify`, called
 * either by another area or by the local route behind the form page. The collect route hands over
 * the whole list and empties it.
 */
import { html } from 'hono/html'
import { z } from 'zod'
import { body, randomToken } from '../http'
import { toolPage } from '../pages/page'
import type { Area, World } from '../world'

/**
 * An empty object is valid and becomes the title `Kivo` with an empty body, while an unknown field
 * is refused.
 */
const notification = z.strictObject({
  title: z.string().default('Kivo'),
  body: z.string().default(''),
  data: z.record(z.string(), z.json()).optional(),
})

/**
 * `notify` and the collect route must pass this same function to `world.state`, as it stands for
 * the list they share.
 */
const unsent = (): (z.infer<typeof notification> & { id: string })[] => []

/** Any area can send one. It waits until an open app collects it. */
export function notify(world: World, sent: z.infer<typeof notification>) {
  world.state(unsent).push({ ...sent, id: randomToken() })
}

/**
 * The script parses the data field before it sends, so malformed JSON ends in the `catch` and
 * nothing is posted. A blank field becomes undefined, which `JSON.stringify` drops, and the schema
 * allows that.
 */
const sendPage = () =>
  toolPage(
    'Notifications',
    html`<p>
        It shows in the open app as a banner that you can press. The Canadian app takes no notifications.
      </p>
      <form>
        <label>Title <input name="title" value="Kivo" required /></label>
        <label>Text <input name="body" value="You have a new message." /></label>
        <label
          >Data, as JSON
          <textarea name="data" rows="2">{ "name": "sample", "redirect_screen": "Dashboard" }</textarea>
        </label>
        <button>Send the notification</button>
        <output></output>
      </form>
      <p>
        In Spain, these data open a payment of Irene’s:
        <code
          >{ "name": "payment_confirmation_notification", "transaction_ref": "tx-6601", "benefit_type": "food"
          }</code
        >
      </p>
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
            output.value = response.ok
              ? 'Sent. It shows in the app in a moment.'
              : (await response.json()).message
          } catch (error) {
            output.value = 'Not sent: ' + error.message
          }
        }
      </script>`,
  )

/** `POST /local/notifications` sends `{ title, body, data }`. */
export const pushService: Area = (world) => {
  // `splice(0)` returns and removes everything at once, so each notification is collected once.
  // With two waiting, the first call gets both and the next an empty list.
  world.local
    .get('/notifications', (c) => c.html(sendPage()))
    .post('/notifications', async (c) => {
      notify(world, await body(c, notification))
      return c.json({})
    })
    .post('/notifications/collect', (c) => c.json(world.state(unsent).splice(0)))
}
