/*
 * Renders a form for trying frames at home whose script stops the submission, clears the fields
 * and shows a thank-you.
 */
import { html } from 'hono/html'
import { toolPage } from './page'

/**
 * The browser checks the required fields before it fires `submit`, so the thanks appear only once
 * both are filled. `reset` has to come first, as it also empties the form's `output`.
 */
export const tryAtHomePage = () =>
  toolPage(
    'Try frames at home',
    html`<p>This form stands in for that of an outside service. It sends nothing.</p>
      <form>
        <label
          >Which frames would you like to try?<textarea name="frames" rows="3" required></textarea>
        </label>
        <label>Where do you live?<input name="address" autocomplete="street-address" required /></label>
        <button>Send me these frames</button>
        <output></output>
      </form>
      <script>
        document.forms[0].onsubmit = (event) => {
          event.preventDefault()
          event.target.reset()
          document.querySelector('output').value = 'Thank you. They would be on their way now.'
        }
      </script>`,
  )
