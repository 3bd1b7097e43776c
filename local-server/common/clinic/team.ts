/*
 * Holds the clinic's team and answers the app's questions about it: who works there, one
 * professional by id, and which specialties are open. `clinicTeam` is the state that the routes
 * here share with staff.ts and writing.ts through `world.state`. The routes turn each professional
 * into a record with a picture, translated words and a booking state.
 */
import type { Context } from 'hono'
import { z } from 'zod'
import { MedicalConversationSpecialty, SourceAppId } from '../../../src/api-sdk/clinic/enums'
import type { MedicalAdmin } from '../../../src/api-sdk/clinic/records'
import { KivoBeApps, KivoEsApps, KivoFrApps } from '../../../src/api-sdk/core/enums/apps'
import { answer, checked, day, found } from '../../http'
import type { Area } from '../../world'
import { fileAnswer } from '../uploads'
import { bookingOf } from './booking/slots'
import { portrait } from './portraits'
import { inLanguage, sampleTeam, type Professional } from './sampleTeam'

/** The clinic's professionals and what is open, for `world.state`. */
export function clinicTeam() {
  // `onDuty` falls back on the first of these without asking `isPresent`. Nobody here opens
  // 'gynecology', for example, so it would give 'ma-1'.
  const professionals = sampleTeam()
  // A record without a `user` counts as present.
  const isPresent = ({ isOnLeave, user }: MedicalAdmin) => !isOnLeave && !user?.isDeleted
  return {
    professionals,
    isPresent,
    /** The day on which each closed specialty opens again, if it is known. */
    closed: new Map<MedicalConversationSpecialty, string | null>([['gynecology', day(6)]]),
    // Finds those on leave too, so a conversation can keep its doctor.
    byId: (id: string | undefined) => found(professionals.find((one) => one.id === id)),
    /** The general practitioner takes what no specialist is there for. */
    onDuty: (specialty: MedicalConversationSpecialty) =>
      professionals.find((one) => isPresent(one) && one.openConversationParams?.specialty === specialty) ??
      found(professionals[0]),
  }
}

/**
 * Reads the text "false" as false, where a plain truth test would take it for true.
 */
const flag = z.stringbool().optional()
const teamQuery = z.object({
  app: z.enum([KivoFrApps.KivoInsurance, KivoBeApps.BeMobile, KivoEsApps.EsMobile]),
  include_on_leave: flag,
  is_bookable: flag,
  medical_specialty: z.string().optional(),
})

export function withPicture(professional: Professional, requestUrl: string) {
  // The path starts with a slash, so only the origin of the request's address is kept. It must
  // match the portrait route below.
  const url = new URL(`/outside/portraits/${professional.id}.svg`, requestUrl).href
  return { ...professional, avatarUri: url, datoAvatar: { url } }
}

export const team: Area = (world) => {
  const { professionals, isPresent, closed, byId } = world.state(clinicTeam)
  // Only the language part of the locale counts: 'nl-BE' gives 'nl'. The later spreads and fields
  // replace those of `withPicture`.
  const toRecord = (professional: Professional, c: Context) => ({
    ...withPicture(professional, c.req.url),
    ...inLanguage(c.req.header('X-APP-LOCALE')?.split('-')[0], professional),
    takesBookingsFrom: undefined,
    booking: bookingOf(world, professional),
  })

  world.api.get('/clinic/medical_admins/', (c) => {
    world.member(c)
    const asked = checked(c.req.query(), teamQuery)
    // Without `medical_specialty`, the last filter compares each specialty with itself and lets
    // all through.
    const listed = professionals
      .filter((one) => asked.include_on_leave || isPresent(one))
      .filter((one) => !asked.is_bookable || one.therapistBookingTherapistId)
      .filter((one) => (asked.medical_specialty ?? one.medicalSpecialty) === one.medicalSpecialty)
    return answer(listed.map((one) => toRecord(one, c)))
  })

  world.api.get('/clinic/member_booking/medical_admins/:id', (c) => {
    world.member(c)
    return answer(toRecord(byId(c.req.param('id')), c))
  })

  world.api.get('/clinic/medical_conversation_specialty_availabilities', (c) => {
    world.member(c)
    checked(c.req.query('app'), z.enum(SourceAppId))
    // `has` decides, not the date, so a specialty closed with a null date is still unavailable.
    return answer(
      Object.values(MedicalConversationSpecialty).map((specialty) => ({
        specialty,
        isAvailable: !closed.has(specialty),
        returnDate: closed.get(specialty) ?? null,
      })),
    )
  })

  // 'ma-1.svg' is looked up as 'ma-1', the id that `withPicture` put in the address.
  world.outside.get('/portraits/:file', (c) =>
    fileAnswer(found(portrait(c.req.param('file').replace('.svg', ''))), 'image/svg+xml'),
  )
}
