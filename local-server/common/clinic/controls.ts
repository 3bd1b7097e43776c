/*
 * The clinic's controls. People find them at GET /local/clinic. Each POST takes JSON, and has done all its
 * work when it answers. Whatever encrypts waits for the member's key, which their first sign-in makes.
 *
 * POST /local/clinic/pace                { pace: 'natural' | 'instant' | 'still' }: how the team answers by itself
 * POST /local/clinic/delayed             { show: 'at_once' | 'after_a_minute' }: conversations that the app asks to delay
 * POST /local/clinic/live                { state: 'dropped' | 'down' | 'up' }: after "dropped" the apps come back
 * POST /local/clinic/professionals/ma-1  { state: 'on_leave' | 'gone' | 'present' }
 * POST /local/clinic/specialties/dietetics  { isAvailable, returnDate? }
 *
 * POST /local/clinic/conversations/mc-1/…
 *   answer      { text? }: the doctor's text, or else what the doctor or the assistant would have said
 *   typing      { isTyping? }: of whoever is to answer, until they do
 *   picture, voice, document
 *   suggestion  { type }: a card
 *   verify      the doctor vouches for the assistant's answers
 *   erase       the doctor deletes the team's newest message
 *   redirect    { specialty?, status? }: gives { id } of the new conversation
 *   close       with a rating card
 *   notify      a notification that opens the conversation
 *   fill        { count? }: 500 encrypted messages, numbered from 1
 *
 * GET /local/clinic/conversations[/mc-1] gives what the server holds (`HeldConversation`), with each text as the
 * doctors read it. Its `listeners` is 1 once the app has subscribed: wait for that before "typing".
 * GET /local/clinic/files/:id gives an attachment as the doctors see it.
 */
import type { Context } from 'hono'
import { z } from 'zod'
import { MedicalConversationSpecialty } from '../../../src/api-sdk/clinic/enums'
import { body, checked, found } from '../../http'
import { liveService } from '../../outside/liveService'
import { clinicPage } from '../../pages/clinicPage'
import type { Area } from '../../world'
import { fileAnswer, type Bytes } from '../uploads'
import { runningCalls } from './booking/calls'
import { bookingDesk } from './booking/controls'
import { clinicConversations } from './conversations'
import { deskActions } from './desk'
import { openFile } from './envelopes'
import { held } from './held'
import { clinicStaff, delays, paces } from './staff'
import { clinicTeam } from './team'

const opening = z.strictObject({
  isAvailable: z.boolean(),
  returnDate: z.iso.date().nullable().default(null),
})

async function stateOf<State extends string>(c: Context, states: State[]) {
  return (await body(c, z.strictObject({ state: z.enum(states) }))).state
}

export const controls: Area = (world) => {
  const { local } = world
  const conversations = world.state(clinicConversations)
  const team = world.state(clinicTeam)
  const { settings } = world.state(clinicStaff)
  const actions = deskActions(world)
  const allHeld = () => Promise.all(conversations.all().map((one) => held(world, one)))

  local.get('/clinic', async (c) =>
    c.html(clinicPage(await allHeld(), team, settings, runningCalls(world), bookingDesk(world))),
  )
  local.get('/clinic/conversations', async (c) => c.json(await allHeld()))
  local.get('/clinic/conversations/:id', async (c) =>
    c.json(await held(world, conversations.byId(c.req.param('id')))),
  )

  local.get('/clinic/files/:id', async (c) => {
    const envelope = found(conversations.files.get(c.req.param('id')))
    return fileAnswer((await openFile(envelope)) as Bytes, 'application/octet-stream')
  })

  local.post('/clinic/conversations/:id/:action', async (c) => {
    const act = found(new Map(Object.entries(actions)).get(c.req.param('action')))
    const asked: unknown = await c.req.json().catch(() => ({}))
    return c.json((await act(conversations.byId(c.req.param('id')), asked)) ?? {})
  })

  local.post('/clinic/pace', async (c) =>
    c.json(Object.assign(settings, await body(c, z.strictObject({ pace: z.enum(paces) })))),
  )

  local.post('/clinic/delayed', async (c) => {
    settings.delayed = (await body(c, z.strictObject({ show: z.enum(delays) }))).show
    return c.json({})
  })

  local.post('/clinic/live', async (c) => {
    const state = await stateOf(c, ['dropped', 'down', 'up'])
    const live = world.state(liveService)
    live.setDown(state === 'down')
    if (state !== 'up') live.drop()
    return c.json({})
  })

  local.post('/clinic/professionals/:id', async (c) => {
    const state = await stateOf(c, ['on_leave', 'gone', 'present'])
    Object.assign(team.byId(c.req.param('id')), {
      isOnLeave: state === 'on_leave',
      user: { isDeleted: state === 'gone' },
    })
    return c.json({})
  })

  local.post('/clinic/specialties/:name', async (c) => {
    const specialty = checked(c.req.param('name'), z.enum(MedicalConversationSpecialty))
    const { isAvailable, returnDate } = await body(c, opening)
    if (isAvailable) team.closed.delete(specialty)
    else team.closed.set(specialty, returnDate)
    return c.json({})
  })
}
