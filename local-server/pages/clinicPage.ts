/*
 * Renders the desk from which a developer plays the clinic: running calls, conversations, team
 * settings and bookings. Small builders turn each piece of state into buttons that carry their
 * request as `data-path` and `data-body`, and `clinicPage` puts them together and loads
 * `clinic.js`. Toggles are worked out from the state at rendering, so the desk must be rendered
 * again after a change for the next press to ask for the right thing.
 */
import { html } from 'hono/html'
import {
  MedicalConversationPartSuggestionType,
  MedicalConversationSpecialty,
} from '../../src/api-sdk/clinic/enums'
import type { runningCalls } from '../common/clinic/booking/calls'
import type { bookingDesk } from '../common/clinic/booking/controls'
import type { HeldConversation } from '../common/clinic/held'
import type { clinicStaff } from '../common/clinic/staff'
import type { clinicTeam } from '../common/clinic/team'
import { toolPage } from './page'

/**
 * Only the last six parts are listed, or all of them if there are fewer; the message count below
 * the list still covers the whole conversation.
 */
const SHOWN_PARTS = 6
/**
 * Stands in for the author's first name when a part has none.
 */
const AUTHORS = { user: 'Member', medical_admin: 'Professional', ai: 'Nuo', bot: 'Kivo' }

/**
 * For labels only: requests carry the raw value with its underscores.
 */
const plain = (name: string) => name.replaceAll('_', ' ')

/** A choice among buttons says whether it is the present one. */
const button = (label: string, path: string, body = {}, isChosen?: boolean) =>
  html`<button
    data-path="${path}"
    data-body="${JSON.stringify(body)}"
    ${isChosen === undefined ? '' : html`aria-pressed="${String(isChosen)}"`}
  >
    ${label}
  </button>`

/**
 * `buttons` may be an array, since `html` flattens arrays and joins their items without commas.
 */
const group = (name: string, buttons: unknown[]) =>
  html`<fieldset>
    <legend>${name}</legend>
    ${buttons}
  </fieldset>`

function partRow(part: HeldConversation['parts'][number]) {
  // Only the first attachment is shown; a part without attachments leaves `file` undefined.
  const [file] = part.attachments
  // The part's own encrypted body goes before that of its file.
  const envelope = part.internalEncryptedBody ?? file?.envelope
  // Deletion by either side hides the content. Otherwise the file name wins over the text, and the
  // part type is the last resort. `??` passes over null and undefined only, so an empty text stays
  // empty.
  const content =
    part.deleted || part.deletedByMedicalAdmin
      ? 'deleted'
      : (file?.filename ?? part.text ?? plain(part.partType ?? ''))
  // `JSON.parse` runs only if there is an envelope, which must be JSON with a `ciphertext` string.
  // A deleted part still shows the start of its stored ciphertext.
  return html`<li>
    <strong>${part.authorFirstName ?? AUTHORS[part.authorType]}</strong> ${content}
    ${envelope && html`<small>Stored as <code>${JSON.parse(envelope).ciphertext.slice(0, 24)}…</code></small>`}
  </li>`
}

function conversationCard({ id, member, specialty, parts, ratings }: HeldConversation, isOpen: boolean) {
  // Puts the action below this conversation: `picture` for id 7 gives `conversations/7/picture`.
  const act = (label: string, action: string, body = {}) =>
    button(label, `conversations/${id}/${action}`, body)
  // Details elements that share a `name` form one group, of which the browser keeps at most one
  // open.
  return html`<details class="card" name="conversation" id="${id}" ${isOpen ? 'open' : ''}>
    <summary>${member.firstName} ${member.lastName}, ${plain(specialty)}</summary>
    <ul>
      ${parts.slice(-SHOWN_PARTS).map(partRow)}
    </ul>
    <small>
      Messages: ${parts.length}. Ratings: ${ratings.length}.
      <a href="/local/clinic/conversations/${id}" target="_blank">All that the server holds</a>
    </small>
    <form data-path="conversations/${id}/answer">
      <label>Answer as the doctor <input name="text" required autocomplete="off" /></label>
      <button>Send</button>
    </form>
    ${group('Send', [act('A picture', 'picture'), act('A voice note', 'voice'), act('A document', 'document'), act('A notification', 'notify'), act('500 messages', 'fill')])}
    ${group(
      'Suggest',
      Object.values(MedicalConversationPartSuggestionType).map((type) =>
        act(plain(type), 'suggestion', { type }),
      ),
    )}
    ${group('Finish', [act('Redirect to a colleague', 'redirect'), act('Close with a rating card', 'close')])}
  </details>`
}

/**
 * Taken from the function that makes the calls, so a change to its result shows up here as a type
 * error.
 */
type RunningCalls = ReturnType<typeof runningCalls>

function callControls([{ id }, { professional }]: RunningCalls[number]) {
  const act = (label: string, action: string, isChosen?: boolean) =>
    button(label, `calls/${id}/${action}`, {}, isChosen)
  const { state, hasAudio, hasVideo } = professional
  // The last two toggles are labelled with a state but send the way out of it: with sound on,
  // `Muted` is unpressed and sends `mute`; with sound off, it is pressed and sends `unmute`.
  // Cutting the line is no state, so that button gets no `aria-pressed`.
  return group(`Video session ${id}: the member is in the call`, [
    act('Join', 'join', state === 'present'),
    act('Drop out', 'drop', state === 'dropped'),
    act('Leave', 'leave', state === 'gone'),
    act('Muted', hasAudio ? 'mute' : 'unmute', !hasAudio),
    act('Camera off', hasVideo ? 'camera-off' : 'camera-on', !hasVideo),
    act('Cut the member’s line', 'cut'),
  ])
}

type BookingDesk = ReturnType<typeof bookingDesk>

/**
 * A member with another number left, such as 2, sees none of these pressed.
 */
const CREDITS = [0, 1, 4]
/**
 * Minutes from now; three days are 3 × 24 × 60 = 4320.
 */
const MOVES = { 'starts in 4 minutes': 4, 'starts in 3 days': 3 * 24 * 60 }

function bookingControls({ members, nextSlots, withoutHours }: BookingDesk) {
  // Each member yields a pair of groups, and each appointment gets one button per entry of
  // `MOVES`.
  const memberGroups = members.map(({ id: memberId, credits, sessions }) => [
    group(
      `Included sessions left to member ${memberId}`,
      CREDITS.map((remaining) =>
        button(String(remaining), 'bookings/credits', { memberId, remaining }, remaining === credits),
      ),
    ),
    group(
      `Appointments of member ${memberId}`,
      sessions.flatMap(({ id }) =>
        Object.entries(MOVES).map(([label, inMinutes]) =>
          button(`${id} ${label}`, `bookings/${id}/move`, { inMinutes }),
        ),
      ),
    ),
  ])
  // The name is only for the label, so it is taken out and the rest of the slot is sent as the
  // body. `medicalAdminId` stays in it and serves as the label if there is no name.
  const takers = nextSlots.map(({ name, ...slot }) =>
    button(name ?? slot.medicalAdminId, 'bookings/take', slot),
  )
  const openers = withoutHours.map(({ id, fullName }) =>
    button(fullName ?? id, 'bookings/open', { medicalAdminId: id }),
  )
  return [
    memberGroups,
    group('Somebody else takes the first free slot of', takers),
    group('Free hours from tomorrow for', openers),
  ]
}

type Settings = ReturnType<typeof clinicStaff>['settings']

/**
 * `isOnLeave` defaults to false because `button` drops `aria-pressed` for undefined, and a person
 * at work should show as an unpressed toggle.
 */
function teamControls({ professionals, closed }: ReturnType<typeof clinicTeam>, { pace, delayed }: Settings) {
  const paceButton = (label: string, name: string) => button(label, 'pace', { pace: name }, pace === name)
  const delayButton = (label: string, show: string) => button(label, 'delayed', { show }, delayed === show)
  // A pressed specialty is a closed one. Its press sends `isAvailable: true` and opens it, while
  // an open one sends false; leave works the same way with `present` and `on_leave`.
  return html`${group('The team answers', [paceButton('After typing', 'natural'), paceButton('At once', 'instant'), paceButton('Not by itself', 'still')])}
  ${group('Delayed conversations show', [delayButton('At once', 'at_once'), delayButton('After a minute', 'after_a_minute')])}
  ${group(
    'On leave',
    professionals.map(({ id, fullName, isOnLeave = false }) =>
      button(fullName ?? id, `professionals/${id}`, { state: isOnLeave ? 'present' : 'on_leave' }, isOnLeave),
    ),
  )}
  ${group(
    'Closed specialties',
    Object.values(MedicalConversationSpecialty).map((name) =>
      button(plain(name), `specialties/${name}`, { isAvailable: closed.has(name) }, closed.has(name)),
    ),
  )}
  ${group('Live connection', [button('Drop it', 'live', { state: 'dropped' })])}`
}

export function clinicPage(
  conversations: HeldConversation[],
  team: ReturnType<typeof clinicTeam>,
  settings: Settings,
  calls: RunningCalls,
  bookings: BookingDesk,
) {
  // A conversation without parts gets `''`, which sorts below any time and so comes last.
  const lastTime = ({ parts }: HeldConversation) => parts.at(-1)?.createdAt ?? ''
  // Sorting happens in place, so a copy spares the caller's array. The times are compared as text,
  // which gives time order only while they share a sortable format such as ISO 8601.
  const newestFirst = [...conversations].sort((a, b) => lastTime(b).localeCompare(lastTime(a)))
  // After the sort, index 0 is the conversation with the latest part, and it alone starts open.
  return toolPage(
    'Clinic',
    html`<link rel="stylesheet" href="/local-pages/clinic.css" />
      <script type="module" src="/local-pages/clinic.js"></script>
      <p>
        Here you are the doctor. Open a conversation in the app’s health tab and watch your answers arrive.
      </p>
      <output></output>
      <div id="desk">
        ${calls.map(callControls)} ${newestFirst.map((one, index) => conversationCard(one, index === 0))}
        ${teamControls(team, settings)} ${bookingControls(bookings)}
      </div>`,
  )
}
