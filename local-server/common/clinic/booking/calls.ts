/*
 * The video of a session: joining, rating, its web page, and the video service that a browser's stand-in call asks.
 *
 * POST /local/clinic/calls/s1/…  what the professional does. Unless the team's pace is "still", they join by themselves.
 *   join, leave
 *   mute, unmute, camera-off, camera-on
 *   drop      their line drops, until they "join" again
 *   cut       the member's line goes for good
 * GET /local/clinic/calls/s1 gives a `HeldCall`.
 */
import { html } from 'hono/html'
import { z } from 'zod'
import { answer, body, found, randomToken, refuse } from '../../../http'
import { toolPage } from '../../../pages/page'
import type { Area, World } from '../../../world'
import { clinicStaff } from '../staff'
import { clinicTeam, withPicture } from '../team'
import { diaryOf, ownSession, type Session } from './diary'

/**
 * Joining hands this key out, and the video service accepts no other.
 */
const API_KEY = 'local'
/** Ten seconds more than the app's five minutes, since no two clocks agree. */
const OPEN_BEFORE_MS = 310_000
/**
 * Counted from the moment the member connects. No wait ever reaches Infinity, so at the pace
 * "still" the professional comes only by the "join" action.
 */
const JOINS_AFTER_MS = { natural: 6000, instant: 0, still: Infinity }

const mark = z.int().min(0).max(4)
/**
 * The discussion alone may also be rated -1; the other marks run from 0 to 4.
 */
const rating = z.strictObject({
  rating: mark,
  discussion_rating: mark.or(z.literal(-1)).optional(),
  effectiveness_rating: mark.optional(),
  comment: z.string().optional(),
})
const access = z.strictObject({ apiKey: z.literal(API_KEY), sessionId: z.string(), token: z.string() })
const sending = z.strictObject({ name: z.string(), hasAudio: z.boolean(), hasVideo: z.boolean() })

export interface HeldCall {
  /**
   * Each join adds one and none is taken away, so an earlier token still connects after a later
   * join.
   */
  tokens: string[]
  /** While the member is in the call. */
  member?: { connectionId: string; since: number; sends?: z.infer<typeof sending> }
  /**
   * Only "awaited" turns into "present" by itself. From the other states the professional moves by
   * an action alone.
   */
  professional: { state: 'awaited' | 'present' | 'dropped' | 'gone'; hasAudio: boolean; hasVideo: boolean }
  ratings: z.infer<typeof rating>[]
}

/**
 * Each action names just the fields it changes, so muting leaves the camera and the state as they
 * were.
 */
const professionalActions = {
  join: { state: 'present' },
  leave: { state: 'gone' },
  drop: { state: 'dropped' },
  mute: { hasAudio: false },
  unmute: { hasAudio: true },
  'camera-off': { hasVideo: false },
  'camera-on': { hasVideo: true },
} as const

/**
 * The key is the session object itself, not its id. A session must be changed in place, since a
 * copy put in its stead would lose its call.
 */
const heldCalls = () => new Map<Session, HeldCall>()

/** The sessions whose member is in the call at the moment. */
export const runningCalls = (world: World) => [...world.state(heldCalls)].filter(([, call]) => call.member)

export const calls: Area = (world) => {
  const { api, outside, local } = world
  const held = world.state(heldCalls)
  const { sessions } = diaryOf(world)
  const team = world.state(clinicTeam)
  const { settings } = world.state(clinicStaff)

  // Asking for a call creates it. Even a first GET stores one, with the professional awaited and
  // both audio and video on.
  function callOf(session: Session) {
    const professional = { state: 'awaited', hasAudio: true, hasVideo: true } as const
    const call = held.get(session) ?? { tokens: [], professional: { ...professional }, ratings: [] }
    held.set(session, call)
    return call
  }
  const callById = (id: string) => callOf(found(sessions.find((one) => one.id === id)))
  // Gives the pair of session and call, or undefined once the member has left or has connected
  // anew under another id.
  const connected = (id: string) => [...held].find(([, call]) => call.member?.connectionId === id)

  api.post('/clinic/member_booking/sessions/:id/join', (c) => {
    const session = ownSession(world, c)
    // A session from 10:00 to 10:45 can be joined from 09:54:50 up to and including 10:45:00.
    const isOpen = Date.now() >= session.startsAt - OPEN_BEFORE_MS && Date.now() <= session.endsAt
    if (session.status !== 'confirmed' || !isOpen) refuse(409, 409, 'SESSION_NOT_OPEN')
    const token = randomToken()
    callOf(session).tokens.push(token)
    return answer({ apiKey: API_KEY, token })
  })

  api.post('/clinic/member_booking/sessions/:id/rate', async (c) => {
    // The session is looked up before the body is read, so a stranger gets the refusal of
    // ownSession whatever was sent. Ratings add up; a second one doesn't replace the first.
    callOf(ownSession(world, c)).ratings.push(await body(c, rating))
    return answer({})
  })

  outside.get('/site/:language/video/session/:id', (c) => {
    // A cancelled session, or an invitation that isn't confirmed, gives the same page as an
    // unknown id.
    const session = sessions.find(({ id, status }) => id === c.req.param('id') && status === 'confirmed')
    if (!session) return c.html(toolPage('Video session', 'There is no such session.'), 404)
    const { fullName } = team.byId(session.medicalAdminId)
    const start = new Date(session.startsAt).toUTCString()
    // The html tag escapes what is put into it, so names and ids show as text.
    const content = html`<p>Session ${session.id} with ${fullName}: ${session.sessionType}, ${start}.</p>
      <p>This page stands in for the insurer’s own, on which the call is held.</p>`
    return c.html(toolPage('Video session', content))
  })

  outside.post('/video/connections', async (c) => {
    const { sessionId, token } = await body(c, access)
    // The video service knows a session by its opentokSessionId, not by the id in the paths above.
    // The token must be one that joining gave out for this very session.
    const call = callOf(found(sessions.find((one) => one.opentokSessionId === sessionId)))
    if (!call.tokens.includes(token)) refuse(403, 403, 'WRONG_TOKEN')
    // A second connection replaces the first, whose id then matches nothing. The wait for the
    // professional starts again, and what the member sends is unknown until the stream is put.
    call.member = { connectionId: randomToken(), since: Date.now() }
    return c.json({ id: call.member.connectionId })
  })

  outside.delete('/video/connections/:id', (c) => {
    // Only the member goes. Tokens, ratings and the professional's state stay, so whoever connects
    // again finds the professional as they were. An unknown id changes nothing.
    delete connected(c.req.param('id'))?.[1].member
    return c.json({})
  })

  // Both may arrive just after the member has hung up, which is no fault.
  outside.put('/video/connections/:id/stream', async (c) => {
    const sends = await body(c, sending)
    Object.assign(connected(c.req.param('id'))?.[1].member ?? {}, { sends })
    return c.json({})
  })

  outside.get('/video/connections/:id/stream', (c) => {
    const [session, call] = connected(c.req.param('id')) ?? []
    if (!session || !call?.member) return c.json({ isConnected: false })
    const { member, professional } = call
    // No timer runs: the professional joins when the browser asks and the wait is over. At the
    // natural pace a question after 5999 ms still finds them awaited, and one after 6000 ms finds
    // them present.
    if (professional.state === 'awaited' && Date.now() - member.since >= JOINS_AFTER_MS[settings.pace])
      professional.state = 'present'
    // Takes the state out, so that only hasAudio and hasVideo are spread into the stream.
    const { state, ...sends } = professional
    // A professional whose line dropped still has a stream, marked as interrupted; one who left
    // has none.
    if (state === 'awaited' || state === 'gone') return c.json({ isConnected: true })
    const { id, avatarUri: picture } = withPicture(team.byId(session.medicalAdminId), c.req.url)
    const stream = {
      streamId: id,
      name: `expert:${id}`,
      ...sends,
      isInterrupted: state === 'dropped',
      picture,
    }
    return c.json({ isConnected: true, stream })
  })

  local.get('/clinic/calls/:id', (c) => c.json(callById(c.req.param('id'))))

  local.post('/clinic/calls/:id/:action', (c) => {
    const { id, action } = c.req.param()
    const call = callById(id)
    // "cut" concerns the member, so it isn't among the professional's actions; the member's next
    // question is answered with isConnected false. The others are looked up in a Map because a
    // plain object would also find inherited names, such as "constructor".
    if (action === 'cut') delete call.member
    else Object.assign(call.professional, found(new Map(Object.entries(professionalActions)).get(action)))
    return c.json({})
  })
}
