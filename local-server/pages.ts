/*
 * Builds a start page and a mailbox page as HTML. People and invitations become list rows in
 * `countrySection`, `startPage` gathers those sections, and `page` wraps the result in a full
 * document with its style and script. A row is a plain link into the app, and the inline script
 * notes its country in `localStorage` just before the browser follows it.
 */
import { html, raw } from 'hono/html'
import { invitations, PASSWORD, people, type Person } from './people'
import type { Mail } from './world'

/**
 * Each country code that a person can have needs a name here, since `countrySection` looks its
 * heading up by that code.
 */
const countryNames = { fr: 'France', be: 'Belgium', es: 'Spain', ca: 'Canada' }

/**
 * `user-select: all` on `code` lets one click select the whole password for copying.
 */
const style = `
  @font-face { font-family: Figtree; font-weight: 300 900; src: url(/fonts/figtree.woff2) }
  body { font: 16px/24px Figtree, sans-serif; color: #282830; max-width: 560px; margin: 0 auto; padding: 24px 16px }
  h1 { font-size: 32px; line-height: 40px; font-weight: 500; margin-bottom: 8px }
  h2 { font-size: 18px; font-weight: 500; margin: 32px 0 8px }
  ul { list-style: none; margin: 0; padding: 0; display: grid; gap: 8px }
  li a { display: block; padding: 12px 16px; border: 1px solid #e4e7f5; border-radius: 16px; color: inherit; text-decoration: none }
  li a:hover { background: #f5f8ff }
  strong { font-weight: 500; color: #4543d1 }
  small { display: block; font-size: 14px; line-height: 20px; color: #656779 }
  code { font-size: 15px; background: #f5f8ff; padding: 2px 8px; border-radius: 8px; user-select: all; white-space: nowrap }`

// The app opens in the stored country, so a row stores its own before it leaves.
const chooseCountry = `
  addEventListener('click', ({ target }) => {
    const country = target.closest('a')?.dataset.country
    if (country) localStorage.setItem('COUNTRY', country)
  })`

/**
 * `html` escapes the strings put into it, so `title` and plain text in `content` show as written.
 * The script needs `raw`: browsers don't decode entities inside a script element, so an escaped
 * `=>` or quote would break it.
 */
export const page = (title: string, content: unknown) =>
  html`<!doctype html>
    <html lang="en">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <link rel="icon" href="data:," />
        <title>${title}</title>
        <style>
          ${raw(style)}
        </style>
      </head>
      <body>
        <main>
          <h1>${title}</h1>
          ${content}
        </main>
        <script>
          ${raw(chooseCountry)}
        </script>
      </body>
    </html>`

/**
 * Without a country `html` writes an empty `data-country`, which the click script takes as none,
 * so the stored country stays as it was.
 */
const row = (href: string, title: string, lines: string[], country?: Person['country']) =>
  html`<li>
    <a href="${href}" data-country="${country}">
      <strong>${title}</strong>${lines.map((line) => html`<small>${line}</small>`)}
    </a>
  </li>`

/**
 * Encoding keeps the link's own `?`, `&` and `#` inside the one parameter: `/a?b=1&c=2` becomes
 * `/app?link=%2Fa%3Fb%3D1%26c%3D2`.
 */
const appWith = (link: string) => `/app?link=${encodeURIComponent(link)}`

function countrySection(country: Person['country']) {
  // People without a story are left out, so the default `''` below never reaches the page.
  const members = people
    .filter((person) => person.country === country && person.story)
    .map(({ firstName, lastName, email, story = '' }) =>
      row('/app', `${firstName} ${lastName}`, [email, story], country),
    )
  // Invitations open the app through their own link, whereas members open plain `/app` and sign in
  // by hand.
  const invited = invitations
    .filter((invitation) => invitation.country === country)
    .map(({ name, story, link }) => row(appWith(link), name, [story], country))
  return html`<h2>${countryNames[country]}</h2>
    <ul>
      ${members}${invited}
    </ul>`
}

/**
 * The set keeps the order in which countries first occur in `people`, and that is the order of the
 * sections. A country that has invitations but no people gets no section.
 */
export const startPage = () =>
  page(
    'Kivo',
    html`<p>
        Choose a made-up member, then sign in with their address and the password <code>${PASSWORD}</code>
      </p>
      ${[...new Set(people.map(({ country }) => country))].map(countrySection)}
      <h2>Behind the app</h2>
      <ul>
        ${row('/app?showcase', 'Showcase', ['Every component of the design system.'])}
        ${row('/local/mailbox', 'Mailbox', ['The e-mails that the insurer has sent.'])}
        ${row('/local/notifications', 'Notifications', ['Send one to the open app.'])}
        ${row('/local/outside', 'Outside services', ['All that has left the app for analytics and monitoring.'])}
      </ul>`,
  )

/**
 * `reverse` works on the new array from `map`, so the last mail shows first while `mailbox` keeps
 * its order. Reversing `mailbox` itself would flip it at each visit.
 */
export const mailboxPage = (mailbox: Mail[]) =>
  page(
    'Mailbox',
    mailbox.length
      ? html`<ul>
          ${mailbox.map(({ to, subject, link, country }) => row(appWith(link), subject, [to], country)).reverse()}
        </ul>`
      : html`<p>No e-mails yet. Ask for a new password in the app, and its link arrives here.</p>`,
  )
