/*
 * Lets Spanish members change their own and their family's details, add dependents and invite a
 * partner to open an account. A route first settles whom the request concerns and whether the
 * caller may act, and then checks the body, so a caller without the right is refused before the
 * fields are looked at. Changes are written straight into the people held in the family state,
 * which the other Spanish areas share. A dependent who is added joins that same list and is
 * enrolled at the clinic too.
 */
import type { Context } from 'hono'
import { z } from 'zod'
import type { EnrollmentType } from '../../src/api-sdk/es/enrollments'
import { esFieldValidators } from '../../src/es-mobile/formats/validators'
import { isEmailValid } from '../../src/foundation/validation'
import { mayEditPerson } from '../../src/shared/common-mobile/personal-info/rights'
import { openAccount } from '../common/signIn'
import { answer, body, day, found, refuse } from '../http'
import { forbidden, type Area } from '../world'
import { enrolAtClinic } from './clinic'
import { esEmployees, withoutToken } from './company/employees'
import { esFamilies, toDependent } from './families'
import { insured, type Insured } from './samplePeople'

/**
 * Trimming comes before the length check, so a name of spaces alone is refused.
 */
const words = z.string().trim().min(1).max(100)
/**
 * Addresses are lowercased here, which lets changeEmail compare them with plain equality.
 */
const emailAddress = z.string().trim().toLowerCase().refine(isEmailValid)
const civilStatus = z.enum(['married', 'not_married'])

/**
 * A request changes exactly one group of fields. Being strict, the objects refuse a body with both
 * email and phone, so the route can tell the groups apart by a single key.
 */
const profileChange = z.union([
  z.strictObject({ email: emailAddress }),
  z.strictObject({ phone: z.string().refine(esFieldValidators.phoneNumber) }),
  z.strictObject({ first_name: words, last_name: words }),
  z.strictObject({ street: words, postal_code: z.string().regex(/^\d{5}$/), city: words }),
])
const statusChange = z.strictObject({ civil_status_with_primary: civilStatus })
const invitation = z.strictObject({ dependent_id: z.int(), invite_email: emailAddress })

const someone = { sex: z.enum(['F', 'M']), first_name: words, last_name: words, birth_date: z.iso.date() }
/**
 * The type decides the fields: a partner must bring a nif and a civil status, and a child that
 * brings either is refused.
 */
const addition = z.discriminatedUnion('type', [
  z.strictObject({ type: z.literal('child'), ...someone }),
  z.strictObject({
    type: z.literal('partner'),
    ...someone,
    nif: z.string().refine(esFieldValidators.personNIF),
    civil_status_with_primary: civilStatus,
  }),
])

/**
 * The same two types have an entry in PRODUCTS in papers.ts; a new product needs both places.
 */
const isProduct = (type: EnrollmentType) => type === 'kivo_tirvela' || type === 'kivo_dravo'

/**
 * Adds the years to the date as text and compares it with today, which works because ISO dates
 * sort as text. A birthday counts from the day itself. Someone born on 2008-02-29 turns 18 on
 * 2026-03-01, as '2026-02-29' sorts after 28 February. The padding keeps the year at four digits
 * for the comparison.
 */
const hasTurned = (years: number, birthDate: string) =>
  birthDate.replace(/^\d+/, (year) => String(Number(year) + years).padStart(4, '0')) <= day()

/**
 * Zero years rules out a birth date in the future. A child fits until the day before the 25th
 * birthday.
 */
const isOfAge = (type: 'child' | 'partner', birthDate: string) =>
  type === 'partner' ? hasTurned(18, birthDate) : hasTurned(0, birthDate) && !hasTurned(25, birthDate)

/** The details that a Spanish member can change, and who joins the family. */
export const esProfile: Area = (world) => {
  const families = world.state(esFamilies)

  function editable(c: Context) {
    const person = families.familyUser(c)
    return mayEditPerson(families.me(c).entry.type, person.entry.type) ? person : forbidden()
  }

  function primary(c: Context) {
    const member = families.self(c)
    return member.entry.type === 'primary' ? member : forbidden()
  }

  // One person can appear twice among the holders, as an account and as a family member with the
  // same id. Their own id is therefore no clash, and the new address is written to both. The check
  // is done before the first write, so a refusal changes nothing.
  function changeEmail({ user }: Insured, email: string) {
    const holders = [...world.accounts, ...families.people.map((person) => person.user)]
    if (holders.some((one) => one.email === email && one.id !== user.id))
      refuse(400, 208, 'EMAIL_ALREADY_TAKEN')
    for (const one of holders) if (one.id === user.id) one.email = email
  }

  world.api
    .get('/users/:userId/employee_onboarding', (c) => {
      const { email } = families.self(c).user
      return answer(withoutToken(found(world.state(esEmployees).all.find((one) => one.email === email))))
    })
    .get('/users/:userId/address', (c) => answer(families.self(c).home.address))
    .patch('/users/:userId/profile', async (c) => {
      const person = editable(c)
      const change = await body(c, profileChange)
      if ('email' in change) changeEmail(person, change.email)
      else if ('phone' in change) person.user.phone = change.phone
      else if ('street' in change) {
        if (person.entry.type !== 'primary') forbidden()
        // Replaces the address inside the shared home, not the home itself, so everybody who lives
        // there moves along. That is why only the primary member gets this far.
        person.home.address = { street: change.street, postalCode: change.postal_code, city: change.city }
      } else Object.assign(person.user, { firstName: change.first_name, lastName: change.last_name })
      return answer(person.user)
    })
    .post('/users/:userId/civil_status', async (c) => {
      const { entry } = editable(c)
      // Checked before the body is read, so a child gets this refusal whatever was sent.
      if (entry.type !== 'partner') refuse(400, 400, 'NOT_A_PARTNER')
      entry.civilStatusWithPrimary = (await body(c, statusChange)).civil_status_with_primary
      return answer({})
    })
    .post('/users/:userId/dependents', async (c) => {
      const member = primary(c)
      const fields = await body(c, addition)
      const { type, sex: gender, first_name: firstName, last_name: lastName, birth_date: birthDate } = fields
      const family = families.household(member)
      const products = member.enrollments.filter((one) => isProduct(one.type))
      // Benefits alone are no cover that could be shared.
      if (!products.length) forbidden()
      if (!isOfAge(type, birthDate)) refuse(400, 400, 'INVALID_BIRTH_DATE')
      // Last name and sex are not compared: a first name and birth date already in the household
      // are enough for a refusal. Twins with different first names pass.
      if (family.some(({ user }) => user.firstName === firstName && user.birthDate === birthDate))
        refuse(409, 409, 'ALREADY_INSURED')
      if (type === 'partner' && family.some(({ entry }) => entry.type === type))
        refuse(409, 409, 'HAS_PARTNER')

      // The type was taken out of fields above, so fields is narrowed again here to reach what
      // only a partner has.
      const partner = fields.type === 'partner' ? fields : undefined
      const civilStatusWithPrimary = partner?.civil_status_with_primary ?? null
      // Home and contract are the member's own objects, not copies, so a later change of address
      // reaches the new dependent. Of the member's enrolments only the products are taken over,
      // each under a new id.
      const added = insured(
        { id: families.nextId(), firstName, lastName, gender, birthDate },
        {
          home: member.home,
          contract: member.contract,
          entry: { id: families.nextId(), type, civilStatusWithPrimary },
          enrollments: products.map(({ type }) => ({ id: families.nextId(), type })),
          nif: partner?.nif ?? null,
        },
      )
      families.people.push(added)
      enrolAtClinic(world, [added])
      return answer(toDependent(added), 201)
    })
    .post('/users/:userId/invite_dependent', async (c) => {
      primary(c)
      const { dependent_id: id, invite_email: to } = await body(c, invitation)
      const invited = families.familyUser(c, id)
      // An invitation sets the email, so a second one for the same partner ends here.
      if (invited.entry.type !== 'partner' || invited.user.email) refuse(409, 409, 'CANNOT_BE_INVITED')
      // Comes before the account and the message, so that an address already taken leaves neither
      // behind.
      changeEmail(invited, to)
      const { firstName, lastName } = invited.user
      const link = openAccount(world, { id, country: 'es', firstName, lastName, email: to })
      world.mailbox.push({ to, subject: 'Crea tu cuenta de Kivo', link, country: 'es' })
      return answer({})
    })
}
