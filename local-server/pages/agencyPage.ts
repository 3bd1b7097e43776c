/*
 * Renders a consent page for the app's frame. A press posts to the page's own path plus `/allow`
 * or `/refuse`, and the answer's `end` address then replaces the page.
 */
import { html } from 'hono/html'
import { framed } from './signingPage'

/**
 * The query goes along with the post: `/x?state=a` leads to `/x/allow?state=a`. If the answer is
 * not ok, the page stays and the member can press again.
 */
export const agencyPage = () =>
  framed(
    'Employment agency',
    html`<p>This page stands in for the public employment agency.</p>
      <form>
        <button value="allow">Share my certificate</button>
        <button value="refuse">Refuse</button>
      </form>
      <script>
        document.forms[0].onsubmit = async (event) => {
          event.preventDefault()
          const address = location.pathname + '/' + event.submitter.value + location.search
          const response = await fetch(address, { method: 'POST' })
          if (response.ok) location.replace((await response.json()).end)
        }
      </script>`,
  )

export const agencyEndPage = () => framed('Back to the app', '')
