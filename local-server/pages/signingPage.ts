import { html } from 'hono/html'
import { documentOf } from './page'

/** It lies inside the app, so it has no links that lead away. */
export const framed = (title: string, content: unknown) =>
  documentOf(
    title,
    'tool',
    html`<main>
      <h1>${title}</h1>
      ${content}
    </main>`,
  )

// `replace` adds nothing to the history, which a frame shares with the app.
export const signingPage = (title: string) =>
  framed(
    title,
    html`<p>This page stands in for the signature service.</p>
      <form>
        <button value="sign">Sign</button>
        <button value="cancel">Cancel</button>
      </form>
      <script>
        document.forms[0].onsubmit = async (event) => {
          event.preventDefault()
          const response = await fetch(location.pathname + '/' + event.submitter.value, { method: 'POST' })
          if (response.ok) location.replace((await response.json()).end)
        }
      </script>`,
  )

export const signingEndPage = (isSigned: boolean) => framed(isSigned ? 'Signed' : 'Not signed', '')
