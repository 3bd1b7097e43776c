/*
 * Lists, counts and invites the employees of a company, working on the shared members and sent
 * invitations. There is no separate list of employees: stateAt looks for a member's state at an
 * employer, and employeesOf turns the members who have one into rows, on which the reading routes
 * build. The routes that act on an invitation start from invited, which checks both the
 * administrator and that the member is still only invited. They then change the member in place
 * and keep the sent invitations in step.
 */
import type { Context } from 'hono'
import { z } from 'zod'
import type { EmployeeType } from '../../../src/api-sdk/fr/enums/company'
import type { UserStateType } from '../../../src/api-sdk/fr/enums/members'
import { answer, body, found, refuse } from '../../http'
import type { Area } from '../../world'
import type { Employer } from '../employers'
import { newMember, type Member } from '../member'
import { frMembers } from '../members'
import { invite } from '../onboarding/sampleEmployees'
import { frSentInvitations } from '../onboarding/sentInvitations'
import { frAdministration } from './administration'

const FIRST_INVITED_USER_ID = 30_000
/**
 * The count route accepts just these filters, in this order.
 */
const FILTERS = ['insured', 'unpaid_leave', 'fr_exempted', 'fr_invited', 'fr_ex_employee_invited_as_ani']

/**
 * Also decides who counts as an employee: a state whose type has no entry here is passed over by
 * stateAt.
 */
const types: Partial<Record<UserStateType, EmployeeType>> = {
  employee: 'insured',
  exempted: 'exempted',
  invited: 'invited',
}

const text = z.string().optional()
const address = z.strictObject({ invite_email: z.email() })
const invitation = z.strictObject({
  invite_email: z.email().optional(),
  start_date: z.iso.date(),
  ccn_code: text,
  professional_category: text,
  first_name: text,
  last_name: text,
  ssn_or_ntt: text,
  external_id: text,
  nic: text,
  entity_code: text,
})

/** The employees of a company are the members who have a state there. Administrators list, count and invite them. */
export const frEmployees: Area = (world) => {
  const members = world.state(frMembers)
  const invitations = world.state(frSentInvitations)
  const { administered } = world.state(frAdministration)

  // States know their company by display name only, so that name has to be the same on both sides.
  // The first state that fits wins.
  const stateAt = ({ company }: Employer, { states }: Member) =>
    states.find((state) => state.companyDisplayName === company.displayName && types[state.type])

  const employeesOf = (employer: Employer) =>
    members.all.flatMap((member) => {
      const state = stateAt(employer, member)
      // An empty array makes flatMap drop the member, so those without a fitting state and those
      // whose state has ended don't appear.
      if (!state || state.isEnded) return []
      const { id: userId, firstName, lastName, normalizedFullName, proEmail } = member.user
      const { startDate, endDate, employmentId } = state
      const person = { userId, firstName, lastName, normalizedFullName, email: proEmail }
      return [{ ...person, employeeType: types[state.type], startDate, endDate, employmentId }]
    })

  function countsOf(employees: ReturnType<typeof employeesOf>) {
    const count = (type: EmployeeType) => employees.filter(({ employeeType }) => employeeType === type).length
    return { insured: count('insured'), exempted: count('exempted'), invited: count('invited') }
  }

  /** Whom the company of the path has invited. */
  function invited(c: Context) {
    // The administrator is checked before the member is looked up.
    const employer = administered(c)
    const member = found(members.byId(c.req.param('userId')))
    return stateAt(employer, member)?.type === 'invited' ? member : refuse(404, 404, 'NOT_INVITED')
  }

  async function changeAddress(c: Context) {
    const member = invited(c)
    const { invite_email: email } = await body(c, address)
    member.user.proEmail = email
    // cancel is told the member and not which invitation, so it comes before the new one is sent.
    invitations.cancel(member)
    invitations.send('employee', member, email)
    return answer({ id: member.user.id })
  }

  world.api
    .get('/companies/employees/count', (c) => {
      // The parameter is repeated in the query, once per filter. Joining both lists compares
      // content and order at once, and a missing parameter is refused too.
      if (c.req.queries('filter_type')?.join() !== FILTERS.join()) refuse(400, 400, 'filter_type')
      const ids = c.req.query('company_ids')?.split(',') ?? []
      // Each company is checked on its own, and someone employed by two of them counts twice.
      // Without company_ids all counts are 0.
      return answer(countsOf(ids.flatMap((id) => employeesOf(administered(c, id)))))
    })
    .get('/companies/:companyId/paginated_employees', (c) => {
      const employees = employeesOf(administered(c))
      const { page_number: page = 1, page_size: size = 25 } = c.req.query()
      // Query values are strings, hence the conversions. Page 2 at size 25 starts at index 25 and
      // ends before 50.
      const start = (Number(page) - 1) * Number(size)
      // Counts cover the whole company, not just the page.
      const meta = { counts: countsOf(employees) }
      return answer({ employees: employees.slice(start, start + Number(size)), meta })
    })
    .get('/companies/:companyId/prevoyance_employees', (c) => {
      const employer = administered(c)
      const insured = employeesOf(employer).filter(({ employeeType }) => employeeType === 'insured')
      return answer(insured.map((one) => ({ ...one, companyDisplayName: employer.company.displayName })))
    })
    .get('/companies/:companyId/employees/affiliation_issues', (c) => {
      administered(c)
      return answer([])
    })
    .get('/companies/:companyId/employees/:userId', (c) => {
      const employees = employeesOf(administered(c))
      return answer(found(employees.find(({ userId }) => String(userId) === c.req.param('userId'))))
    })
    .post('/companies/:companyId/invite_employee', async (c) => {
      const employer = administered(c)
      const sent = await body(c, invitation)
      const names = { firstName: sent.first_name ?? null, lastName: sent.last_name ?? null }
      const person = { ...names, proEmail: sent.invite_email ?? null }
      // The id comes from the number of members before the push: with 12 of them it is 30012.
      // Withdrawing an invitation leaves the member in the list, so the number doesn't fall.
      const member = newMember(FIRST_INVITED_USER_ID + members.all.length, person, employer)
      members.all.push(invite(member, employer, sent.start_date))
      // Someone may be invited without an address; no mail is sent until one is attached.
      if (sent.invite_email) invitations.send('employee', member, sent.invite_email)
      return answer({ id: member.user.id })
    })
    .post('/companies/:companyId/resend_employee_invite_email/:userId', async (c) => {
      const member = invited(c)
      await body(c, z.strictObject({}))
      invitations.send('employee', member, member.user.proEmail ?? refuse(400, 400, 'NO_ADDRESS'))
      return answer({ id: member.user.id })
    })
    .patch('/companies/:companyId/attach_email_to_invitation/:userId', changeAddress)
    .patch('/companies/:companyId/invite_email/:userId', changeAddress)
    .delete('/companies/:companyId/invitee/:userId', async (c) => {
      const member = invited(c)
      await body(c, z.strictObject({}))
      // Only the state at this company goes; those at others stay. member.states is reassigned
      // after filter has finished, so stateAt finds the same object on each pass.
      member.states = member.states.filter((state) => state !== stateAt(administered(c), member))
      member.capabilities.employeeOnboarding = false
      invitations.cancel(member)
      return answer({ id: member.user.id })
    })
}
