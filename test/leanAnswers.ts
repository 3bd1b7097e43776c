import { isRecord } from '@/api-sdk/core/caseConversion'

/**
 * What the insurer's servers may leave out, though the local one sends it: the path that answers, then its fields.
 * "acts.id" is the id of what stands under "acts", and ".id" that of the answer itself.
 */
export const LEAN_ANSWERS = {
  claims: [
    '/insurance_profiles/:id/care_events_public',
    'care_acts.id payment.amount total_spent_amount total_amount_paid_by_kivo total_reimbursed_by_kivo total_reimbursed_by_secu total_reimbursed_by_secu_through_tp',
  ],
  'the profile and its policy': ['/users/:id', 'insurance_profile.user_id is_ended n_children'],
  'the periods of cover': ['/users/:id/states', 'is_started is_ended is_active'],
  'what an account may enter': ['/users/:id/capabilities', 'dashboard'],
  'the option': ['/policies/:id/option-settings', 'policy_option_contract.id'],
  'the proofs after a job': ['/policies/:id/ani-status', 'justifications'],
  'the contract behind the cover': [
    '/users/:id/states/:id/health_contract',
    '.id contractee_type start_date price_rules',
  ],
  'the family': ['/users/:id/beneficiaries', 'start_date latest_tp_card.status'],
  'papers and estimates': [
    '/users/:id/visible_insurance_documents',
    'policy_scoped_id quotes_coverage_computation_result_groups.created_at',
  ],
  'the papers of a request': [
    '/insurance_document_groups/all',
    'documents.type documents.status documents.created_at documents.is_terminal documents.public_uri',
  ],
  'kinds of care': ['/doc_upload_flow/available_care_types', 'care_types'],
  'a quote': [
    '/quotes_coverage_computation_result_groups/:id/quotes',
    '.total_amount ss_amount covered_amount other_insurer_amount user_amount total_reimbursement_with_option',
  ],
  'hospital requests': ['/users/:id', 'pec_requests.care_date'],
  'what is left of a guarantee': ['/insurance_profiles/:id/remaining_usages', 'title value'],
  payments: ['/users/:id/billing_history', 'invoices.id invoices.contract_type invoices.amount'],
  'the debited account': ['/users/:id/payment_method', 'current_billing_iban.id'],
  'the account on file': ['/users/:id/user_current_billing_iban', 'id'],
  'what is due': ['/policy_option_contracts/:id/balance', 'balance_without_controlled_debt'],
  'the payment card': ['/kivo_balance/transactions', 'amount_in_cents merchant_name'],
  'a work stoppage': ['/member/work_stoppages/:id', '.id .type'],
  'an exemption': ['/users/:id', 'requires_justification'],
  notifications: ['/for-you/notifications', 'title'],
  'who may get glasses': ['/eyewear/beneficiaries_eligibility', 'type'],
  'the cart of lenses': ['/eyewear/contact_lens/cart', 'items'],
  glasses: ['/eyewear/frames', 'sizes.arm_length images.type images.medium_uri images.large_uri'],
  'a Belgian family': ['/dependents/for_reimbursement', 'first_name'],
  'a Belgian contract': ['/users/:id/contract_info', 'dependent_coverage_module.name'],
  'blocked claims': ['/users/:id/reimbursement_request', 'request_type'],
  'an address': ['/users/:id/address', 'street postal_code city'],
  'a relative’s visit': ['/users/:id/bookings', 'booked_for_first_name'],
  'nursery payments': ['/users/:id/nursery_overview', 'installment_plans.id'],
  'a Canadian member': ['/ca/users/:id', 'email'],
  'a Canadian’s next step': ['/ca/users/:id/capabilities', 'employee_onboarding'],
  'a Canadian onboarding': ['/onboarding/member_onboarding', 'invitation_email'],
  'the member as the doctors know them': ['/clinic/clinic_user', 'id'],
  'the doctors’ key': ['/encryption/doctors-group', 'private_key_as_jwe updated_at'],
} as const satisfies Record<string, readonly [path: string, missing: string]>
export type LeanAnswer = keyof typeof LEAN_ANSWERS

/** From here on, answers lack these fields, and every list that is empty. Gives the fields that were left out. */
export function leaveOut(names = Object.keys(LEAN_ANSWERS) as LeanAnswer[]) {
  const found = new Set<string>()
  const { fetch } = globalThis

  function without(value: unknown, fields: string[], parent = ''): unknown {
    if (Array.isArray(value)) return value.map((row) => without(row, fields, parent))
    if (!isRecord(value)) return value
    const kept = Object.entries(value).filter(([name, one]) => {
      const field = fields.find((one) => one === name || one === `${parent}.${name}`)
      if (field) found.add(field)
      return !field && !(Array.isArray(one) && !one.length)
    })
    return Object.fromEntries(kept.map(([name, one]) => [name, without(one, fields, name)]))
  }

  globalThis.fetch = async (address, init) => {
    const response = await fetch(address, init)
    const { pathname } = new URL(address as string)
    const path = pathname.replace('/api', '').replace(/\d+(?=\/|$)/g, ':id')
    const fields = names.flatMap((name) => {
      const [answering, missing] = LEAN_ANSWERS[name]
      return answering === path ? missing.split(' ') : []
    })
    const isJson = response.headers.get('Content-Type')?.includes('json')
    return isJson ? Response.json(without(await response.json(), fields), response) : response
  }
  return found
}
