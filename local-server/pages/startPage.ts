/*
 * Renders the start page: sample members by country, links to the tools, and panes for a tool and
 * the phone. Member rows are buttons that carry a country, an app address and perhaps an email as
 * data attributes, so they do nothing without the `start` script that `documentOf` loads.
 * `countrySection` sorts people into featured rows and a fold-out list, and `startPage` sets the
 * sections in the order of `countries`.
 */
import { html } from 'hono/html'
import { countries, featured, invitations, PASSWORD, people, SMS_CODE, signInLinks } from '../people'
import type { Country, Person } from '../people'
import { appWith, documentOf, rowTexts } from './page'

const countryNames = { fr: 'France', be: 'Belgium', es: 'Spain', ca: 'Canada' }
/**
 * Class names for the avatars, taken in turn by a row's place in its list.
 */
const TINTS = ['indigo', 'pink', 'green', 'orange', 'blue']

/**
 * Path data for a 24 by 24 view box, which `icon` sets; a drawing on another scale would be cut
 * off or too small.
 */
const drawings = {
  back: 'M15 5l-7 7 7 7',
  more: 'M6 9l6 6 6-6',
  invitation: 'M5 6h14a2 2 0 0 1 2 2v8a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V8a2 2 0 0 1 2-2zM4 8l8 5 8-5',
  landing: 'M9 3h6a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H9a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2zM11 17.5h2',
}

/**
 * Hidden from screen readers, so the text beside it has to say what the button does.
 */
const icon = (name: keyof typeof drawings) =>
  html`<svg viewBox="0 0 24 24" aria-hidden="true"><path d="${drawings[name]}" /></svg>`

/**
 * The index comes from `map` and wraps around: with five tints, index 5 is indigo again. It starts
 * anew in the fold-out list. The address is the sign-in link of the member's country, so the email
 * has to travel separately.
 */
const memberRow = ({ country, firstName, lastName, email, story = '' }: Person, index: number) =>
  html`<li>
    <button
      class="row"
      data-country="${country}"
      data-address="${appWith(signInLinks[country])}"
      data-email="${email}"
    >
      <span class="avatar ${TINTS[index % TINTS.length]}" aria-hidden="true">
        ${firstName[0]}${lastName[0]}
      </span>
      ${rowTexts(`${firstName} ${lastName}`, story)}
    </button>
  </li>`

/**
 * The link decides two things: with one, the row shows an envelope and opens the app at that link;
 * without one, it shows a phone and opens plain `/app`.
 */
const signedOutRow = (country: Country, title: string, line: string, link?: string) =>
  html`<li>
    <button class="row" data-country="${country}" data-address="${appWith(link)}">
      <span class="avatar">${icon(link ? 'invitation' : 'landing')}</span>
      ${rowTexts(title, line)}
    </button>
  </li>`

/**
 * Expects at least one member; the caller leaves the fold-out away when nobody is left for it.
 */
const moreMembers = (members: Person[]) =>
  html`<details>
    <summary>${members.length} more ${members.length > 1 ? 'members' : 'member'} ${icon('more')}</summary>
    <ul>
      ${members.map(memberRow)}
    </ul>
  </details>`

function countrySection(country: Country) {
  // Only people with a story are offered, so the count in the fold-out covers just these.
  const members = people.filter((person) => person.story && person.country === country)
  const others = members.filter(({ id }) => !featured.includes(id))
  // `html` writes nothing for null, so a country without such members vanishes, along with its
  // invitations and welcome row.
  if (!members.length) return null
  // Featured members come first, in the order of `people` rather than of `featured`, then
  // invitations, then the welcome screens. The country code is the heading's id, so a country may
  // have only one section on the page.
  return html`<section aria-labelledby="${country}">
    <h2 id="${country}"><span class="flag ${country}"></span>${countryNames[country]}</h2>
    <div class="card">
      <ul>
        ${members.filter(({ id }) => featured.includes(id)).map(memberRow)}
        ${invitations
          .filter((invitation) => invitation.country === country)
          .map(({ name, story, link }) => signedOutRow(country, name, story, link))}
        ${signedOutRow(country, 'Welcome screens', 'The app as a newcomer finds it')}
      </ul>
      ${others.length ? moreMembers(others) : null}
    </div>
  </section>`
}

/**
 * Stands in both the tool pane and the phone pane, hence a class and no id.
 */
const backToMembers = html`<button class="back">${icon('back')} Sample members</button>`

/**
 * `data-beside` marks the tools that can open next to the app; the outside services get a tab of
 * their own, and the showcase replaces the page. If `people` is empty, the sample address is left
 * blank.
 */
export const startPage = () =>
  documentOf(
    'Kivo',
    'start',
    html`<main>
      <div id="side">
        <header>
          <h1><img src="/logo.svg" alt="" width="48" height="48" />Kivo</h1>
          <p>
            Kivo is a health insurer’s app, in which members follow their claims, send their bills and see
            what they’re covered for. <strong>Choose a made-up member to try it.</strong>
          </p>
          <noscript>Kivo needs JavaScript. Switch it on and load this page again.</noscript>
        </header>
        <div id="members">
          <div class="countries">${countries.map(countrySection)}</div>
          <footer>
            <p>
              To sign in by hand, take an address like <code>${people[0]?.email}</code> and the password
              <code id="password">${PASSWORD}</code>. A code sent by text message is always
              <code>${SMS_CODE}</code>.
            </p>
            <nav aria-label="Behind the app">
              <a href="/local/mailbox" data-beside>Mailbox</a>
              <a href="/local/clinic" data-beside>Clinic</a>
              <a href="/local/notifications" data-beside>Notifications</a>
              <a href="/local/phone" data-beside>Phone</a>
              <a href="/local/fr/eye-test" data-beside>Eye test</a>
              <a href="/local/outside" target="_blank">Outside services</a>
              <a href="/app?showcase">Showcase</a>
            </nav>
          </footer>
        </div>
        <div id="tool">${backToMembers}</div>
      </div>
      <div id="phone">${backToMembers}</div>
    </main>`,
  )
