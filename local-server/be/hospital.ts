import { z } from 'zod'
import {
  hospitalizationAccidentCircumstances,
  hospitalizationDeclarationTypes,
  hospitalizationRoomTypes,
} from '../../src/api-sdk/be/records/hospitalization'
import { answer, body, found, refuse } from '../http'
import { hospitals } from '../outside/hospitalIndex'
import { plainRoutes } from '../plainRoutes'
import { forbidden, type Area } from '../world'
import { beFamilies } from './families'

const newDeclaration = z
  .strictObject({
    dependent_id: z.int(),
    hospital_id: z.int(),
    hospitalization_declaration_type: z.enum(hospitalizationDeclarationTypes),
    description: z.string().min(1).max(1000),
    accident_circumstance: z.enum(hospitalizationAccidentCircumstances).optional(),
    planned_date: z.iso.date(),
    room_type: z.enum(hospitalizationRoomTypes),
  })
  .refine(
    (sent) => !sent.accident_circumstance || sent.hospitalization_declaration_type === 'accident',
    'Only an accident has a circumstance',
  )

const unblocking = z.strictObject({
  textual_explanation: z.string().min(1),
  medical_report_id: z.int().optional(),
})

/** Declared stays. `GET /local/be/declarations` lists them all, each with what was sent to unblock it. */
export const beHospital: Area = (world) => {
  const families = world.state(beFamilies)
  const { declarations, documents, mine } = families
  const unblockings = new Map<number, object>()

  world.api
    .post('/users/:userId/hospitalization_declarations', async (c) => {
      const member = families.self(c)
      const sent = await body(c, newDeclaration)
      const patient = families.familyUser(c, sent.dependent_id)
      if (!families.actsFor(member).includes(patient)) forbidden()
      const { user, profile } = patient
      const id = families.nextId()
      declarations.push({
        id,
        status: 'in_review',
        type: sent.hospitalization_declaration_type,
        plannedAt: sent.planned_date,
        insuranceProfileId: profile.id,
        hospitalInformed: false,
        preHospitalizationStart: null,
        postHospitalizationEnd: null,
        description: sent.description,
        accidentCircumstance: sent.accident_circumstance ?? null,
        roomType: sent.room_type,
        hospitalName: found(hospitals.find((one) => one.hopital_id === sent.hospital_id)).site_name,
        beneficiaryFirstName: user.firstName,
      })
      return answer({ id }, 201)
    })
    .get('/hospitalization_declarations/:id', (c) => answer(mine(c, declarations)))
    .post('/hospitalization_declarations/:id/unblock', async (c) => {
      const declaration = mine(c, declarations)
      const sent = await body(c, unblocking)
      if (sent.medical_report_id && mine(c, documents, sent.medical_report_id).type !== 'medical_report')
        refuse(400, 400, 'NOT_A_MEDICAL_REPORT')
      if (declaration.status !== 'more_information_required') refuse(409, 409, 'NOT_BLOCKED')
      declaration.status = 'in_review'
      unblockings.set(declaration.id, sent)
      return answer({})
    })

  plainRoutes(world.api, families.me, { 'GET /rewards/hospitalization_reward_amounts/:careType': {} })

  world.local.get('/be/declarations', (c) =>
    c.json(declarations.map((one) => ({ ...one, unblockedWith: unblockings.get(one.id) }))),
  )
}
