import { html } from 'hono/html'
import { signInLinks } from '../people'
import { appWith, toolPage } from './page'

const TITLE = 'Choose a password'

/** The insurer's web site, where members choose a new password if their country's app has no page for it. */
export const newPasswordPage = () =>
  toolPage(
    TITLE,
    html`<form method="post">
      <label>
        New password
        <input name="password" type="password" required minlength="9" autocomplete="new-password" />
      </label>
      <button>Save</button>
    </form>`,
  )

export const passwordChangedPage = (country: string) =>
  toolPage(
    'Your password has been saved',
    html`<p><a href="${appWith(signInLinks[country])}">Log in with it</a></p>`,
  )

export const spentLinkPage = () =>
  toolPage(
    TITLE,
    html`<p>This link has been used already. <a href="/app">Ask for a new one in the app.</a></p>`,
  )
