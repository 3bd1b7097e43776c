/*
 * Renders a payment page that posts `pay` or `refuse` below its own path and gets back a link for
 * the app. With a query string in its address it hands that link to the parent window by
 * `postMessage`; without one it loads the app anew with the link. `isInApp` only chooses which
 * extra link is shown, so the address and the flag have to agree.
 */
import { html } from 'hono/html'
import { toolPage } from './page'

/**
 * Amounts come in cents, so 1250 is divided by 100 and shows as €12.50. An amount of 0 counts as
 * none and gives the text for saving a card.
 */
const euros = new Intl.NumberFormat('en', { style: 'currency', currency: 'EUR' })

/** It lies above the running app, or takes its place as the bank's own app does: its link then starts Kivo anew. */
export const bankPage = ({ id, amount }: { id: string; amount?: number }, isInApp: boolean) =>
  toolPage(
    'Your bank',
    html`<p>
        ${amount ? `Kivo asks you to pay ${euros.format(amount / 100)}.` : 'Kivo asks to save your card.'}
      </p>
      <form>
        <button value="pay">${amount ? 'Pay' : 'Allow'}</button>
        <button value="refuse">Refuse</button>
        ${
          isInApp
            ? html`<a href="/outside/bank/${id}" target="_parent"
                >Go on in the bank’s app, which ends Kivo</a
              >`
            : html`<a href="/app">Close</a>`
        }
      </form>
      <script>
        document.forms[0].onsubmit = async (event) => {
          event.preventDefault()
          const response = await fetch(location.pathname + '/' + event.submitter.value, { method: 'POST' })
          const { link } = await response.json()
          if (location.search) parent.postMessage(link, location.origin)
          else location.replace('/app?link=' + encodeURIComponent(link))
        }
      </script>`,
  )
