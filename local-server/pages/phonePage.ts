/*
 * Renders buttons that send a number of steps to the server and show the total walked since the
 * page was loaded.
 */
import { html } from 'hono/html'
import { toolPage } from './page'

/**
 * The total grows only after the server has accepted the steps, so a refused walk isn't counted.
 * The error's message then takes the place of the total, and a later walk goes on from the old
 * sum. Loading the page again starts from 0.
 */
export const phonePage = () =>
  toolPage(
    'Phone',
    html`<p>
        The browser plays a phone that counts steps. What you walk here shows in the French app’s walking
        challenge within 20 seconds.
      </p>
      <form>
        <button value="100">Walk 100 steps</button>
        <button value="1000">Walk 1,000 steps</button>
        <output></output>
      </form>
      <script>
        let walked = 0
        document.forms[0].onsubmit = async (event) => {
          event.preventDefault()
          const steps = Number(event.submitter.value)
          const output = document.querySelector('output')
          try {
            const response = await fetch('/local/phone/steps', {
              method: 'POST',
              body: JSON.stringify({ steps }),
            })
            if (!response.ok) throw new Error((await response.json()).message)
            walked += steps
            output.value = 'You have walked ' + walked.toLocaleString('en') + ' steps.'
          } catch (error) {
            output.value = 'Not walked: ' + error.message
          }
        }
      </script>`,
  )
