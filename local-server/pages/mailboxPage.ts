/*
 * Renders the mails as links into the app, the last of the mailbox first, or a hint if there are
 * none.
 */
import { html } from 'hono/html'
import type { Mail } from '../world'
import { appWith, rowTexts, toolPage } from './page'

/**
 * A link that starts with `/` is a page of this server and opens directly; others are handed to
 * the app.
 */
const row = ({ to, subject, link, country }: Mail) =>
  html`<li>
    <a class="row" href="${link.startsWith('/') ? link : appWith(link)}" data-country="${country}"
      >${rowTexts(subject, to)}</a
    >
  </li>`

export const mailboxPage = (mailbox: Mail[]) =>
  toolPage(
    'Mailbox',
    mailbox.length
      ? html`<ul class="card">
          ${mailbox.map(row).reverse()}
        </ul>`
      : html`<p>No emails yet. Ask for a new password in the app, and its link arrives here.</p>`,
  )
