import { z } from 'zod'
import { answer, body, sentId } from '../../http'
import { requestSignature } from '../../outside/signatureService'
import { forbidden, type Area } from '../../world'
import { frAdministration } from '../company/administration'
import type { Member } from '../member'
import { frMembers } from '../members'
import { frBank } from './bank'

const CONTRACT_FIELDS = [
  'policy_option_contract_id',
  'policy_direct_billing_contract_id',
  'policy_unpaid_leave_contract_id',
] as const

/** Gives what happens at the signature, or nothing when the contract isn't this member's. */
type MandateFor = (member: Member, contractId: number) => (() => void) | undefined

/** The area that keeps a kind of contract says here, by the request's field, what a mandate does to one. */
export const frMandateContracts = (): Partial<Record<(typeof CONTRACT_FIELDS)[number], MandateFor>> => ({})

const mandate = z.strictObject({
  iban_id: sentId,
  signer_id: sentId,
  hellosign_client: z.string().min(1),
  policy_option_contract_id: sentId.optional(),
  policy_direct_billing_contract_id: sentId.optional(),
  policy_unpaid_leave_contract_id: sentId.optional(),
  actual_signer: z
    .strictObject({ email: z.email(), first_name: z.string(), last_name: z.string() })
    .optional(),
})

const titleFor = ({ iban }: { iban: string }) => `SEPA mandate for ${iban}`

export const frMandates: Area = (world) => {
  const members = world.state(frMembers)
  const bank = world.state(frBank)
  const contracts = world.state(frMandateContracts)
  const { companies } = world.state(frAdministration)

  /** For an account of a company that the member runs: it pays from that account once the mandate is signed. */
  function companyMandate({ user }: Member, ibanId: number) {
    for (const { id } of user.adminedCompanies ?? []) {
      const company = companies.get(id)
      const account = company?.authorizedBillingIbans.find((one) => one.id === ibanId)
      if (company && account)
        return { title: titleFor(account), onSigned: () => void (company.currentBillingIban = account) }
    }
  }

  world.api.post('/sepa_signed_documents', async (c) => {
    const me = members.me(c)
    const owner = me.user.id
    const asked = await body(c, mandate)
    if (asked.signer_id !== owner) forbidden()
    const ofCompany = companyMandate(me, asked.iban_id)
    if (ofCompany) return answer(requestSignature(world, { owner, ...ofCompany }))
    const account =
      bank.accounts.find((one) => one.id === asked.iban_id && one.owner === owner) ?? forbidden()
    const effects = CONTRACT_FIELDS.flatMap((field) => {
      const contractId = asked[field]
      return contractId ? (contracts[field]?.(me, contractId) ?? forbidden()) : []
    })
    function onSigned() {
      bank.debited.set(owner, account)
      bank.signed.add(account)
      for (const effect of effects) effect()
    }
    return answer(requestSignature(world, { owner, title: titleFor(account), onSigned }))
  })
}
