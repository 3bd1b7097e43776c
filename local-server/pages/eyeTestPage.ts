/*
 * Lists the eye test answers that have arrived, the latest on top, and lets a developer choose how
 * the next one is judged. Every two seconds, and after each choice, the page's script fetches the
 * page again and swaps in the list and the output if they differ. The form itself stays in place,
 * so its submit handler survives, and a failed poll is simply tried again at the next turn.
 */
import { html } from 'hono/html'
import type { Upload } from '../fr/eye-test/eyeTest'
import { rowTexts, toolPage } from './page'

const ARROWS: Record<string, string> = { up: '↑', down: '↓', left: '←', right: '→' }

function titleOf({ kind, fields }: Upload) {
  // Returns before `fields` is read, since this kind of upload is no answer about an eye.
  if (kind === 'ready') return 'Ready, at the right distance'
  // Kind `e` shows a direction and other kinds show their letters: the left eye at size 5 with
  // `up` reads "Left eye, size 5: E ↑".
  const shown = kind === 'e' ? `E ${ARROWS[String(fields.e_direction)]}` : String(fields.letter_optotypes)
  return `${fields.eye === 'left' ? 'Left' : 'Right'} eye, size ${String(fields.size)}: ${shown}`
}

const row = (upload: Upload) =>
  html`<li class="row">
    ${rowTexts(titleOf(upload), `${upload.seconds.toFixed(1)} seconds, ${upload.passed ? 'right' : 'wrong'}`)}
  </li>`

/** `coming` are the server's next answers. */
export const eyeTestPage = (arrived: Upload[], coming: boolean[]) =>
  toolPage(
    'Eye test',
    html`<p>The server can’t hear what a member says. Choose what it makes of the next answers.</p>
      <form>
        <button value="true">Right</button>
        <button value="false">Wrong</button>
        <output>The next answer will be ${coming[0] ? 'right' : 'wrong'}.</output>
      </form>
      <ul ${arrived.length ? html`class="card"` : ''}>
        ${arrived.length ? arrived.map(row).reverse() : html`<li>No answer has arrived yet.</li>`}
      </ul>
      <script>
        async function refresh() {
          const page = await fetch(location.href).then((response) => response.text())
          const newer = new DOMParser().parseFromString(page, 'text/html')
          for (const part of ['ul', 'output'])
            if (document.querySelector(part).outerHTML !== newer.querySelector(part).outerHTML)
              document.querySelector(part).replaceWith(newer.querySelector(part))
        }
        setInterval(() => refresh().catch(() => {}), 2000)
        document.forms[0].onsubmit = async (event) => {
          event.preventDefault()
          const answers = [event.submitter.value === 'true']
          await fetch('/local/fr/eye-test/answers', { method: 'POST', body: JSON.stringify({ answers }) })
          await refresh()
        }
      </script>`,
  )
