/*
 * Serves the web routes through which a company's administrator signs up, completes the company's
 * details and signs its contracts. The onboardings live in one array; `opened` finds one by its
 * token, with the id where a request gives it, and the handlers change the record it returns in
 * place. Signing up adds an account and an onboarding together, then signs the administrator in.
 * The signature routes request a signature whose completion sets `isSigned`. Answers about an
 * onboarding pass through `toRecord`, which leaves out the administrator's account.
 */
import type { Context } from 'hono'
import { z } from 'zod'
import { openedOf } from '../../common/onboardings'
import { toPdf } from '../../common/paper'
import { prehashed } from '../../common/signIn'
import { fileAnswer } from '../../common/uploads'
import { answer, body, found, randomToken, refuse } from '../../http'
import { requestSignature } from '../../outside/signatureService'
import { plainRoutes } from '../../plainRoutes'
import type { Account, Area } from '../../world'
import { beFamilies } from '../families'
import { isEmailTaken } from '../profile'
import { STUDIO_SCHELDE } from './administration'

const token = z.string()
/**
 * Trimming comes before the length check, so a value of mere spaces is refused.
 */
const words = z.string().trim().min(1)
const lang = z.enum(['nl', 'fr', 'en'])
const percentage = z.int().min(0).max(100)

const signup = z.strictObject({
  email: z.email().toLowerCase(),
  prehashed_password: prehashed,
  company_name: words,
  admin_first_name: words,
  admin_last_name: words,
  lang,
  estimated_employees_count: z.int().positive(),
  health_plan_bundle_prefix: words,
  partner_participation: percentage,
  child_participation: percentage,
  kivo_partner_code: words.optional(),
})
const change = z.strictObject({ token, company_name: words.optional(), vat: words.optional() })
const signature = z.strictObject({ token, onboarding_id: z.int(), lang, hellosign_client: words })
/**
 * Kept as a bare shape so that it can both be spread into `signedContract` and extend `signature`
 * in the routes.
 */
const contract = { health_contract_config_id: z.int() }
const signedContract = z.strictObject({ token, onboarding_id: z.int(), ...contract })

/** A company joins: its administrator signs up, describes it and signs its contracts. */
export const beCompanyOnboardings: Area = (world) => {
  // Accounts and onboardings draw their ids from the families' counter, so new ones don't clash
  // with the ids handed out there.
  const { nextId } = world.state(beFamilies)
  // The administrator's account has to be in `world.accounts` before this area is set up.
  const administrator = found(world.accounts.find(({ id }) => id === STUDIO_SCHELDE.administratorId))
  // New onboardings are pushed onto this same array. Replacing it would leave `opened` searching
  // the old one.
  const onboardings = [
    {
      id: 2191,
      token: 'be-company-1',
      administrator,
      companyName: STUDIO_SCHELDE.displayName,
      vat: 'BE0403170701',
      isSigned: false,
    },
  ]
  // Derived from the first entry, so a pushed onboarding needs the same fields. A company without
  // a number yet has an empty `vat`, not null.
  type Onboarding = (typeof onboardings)[number]

  const opened = openedOf(onboardings)

  // The administrator is a whole account, with its prehashed password, so it must be dropped
  // before an onboarding is answered.
  function toRecord(onboarding: Onboarding) {
    const { administrator: _, ...record } = onboarding
    return record
  }

  // The request belongs to the onboarding's administrator, whoever sends it. Asking for a
  // signature leaves `isSigned` as it was; the callback sets it once the signature service reports
  // the signing.
  function openSignature(sent: { token: string; onboarding_id: number }) {
    const onboarding = opened(sent.token, sent.onboarding_id)
    const owner = onboarding.administrator.id
    const onSigned = () => Object.assign(onboarding, { isSigned: true })
    return { onboarding, signature: requestSignature(world, { owner, title: 'Contract', onSigned }) }
  }

  /** A page that names the path and the language that were asked for. */
  async function paper(c: Context) {
    const { lang = 'nl', ...asked } = c.req.query()
    // A preview may be asked for without a token, but a token that is sent must open an
    // onboarding. The next step keeps it from being printed on the page.
    if (asked.token !== undefined) opened(asked.token)
    const rows = Object.entries(asked).filter(([name]) => name !== 'token')
    const pdf = await toPdf({ kind: 'contract', title: c.req.path, issuer: ['Kivo'], facts: [lang], rows })
    return fileAnswer(pdf, 'application/pdf')
  }

  world.api
    .get('/company_onboardings', (c) => answer(toRecord(opened(c.req.query('token')))))
    .get('/company_onboardings/:id{\\d+}', (c) =>
      answer(toRecord(opened(c.req.query('token'), c.req.param('id')))),
    )
    .get('/users/:userId/company_onboardings', (c) => {
      const { id } = world.self(c)
      const own = onboardings.filter((one) => one.administrator.id === id)
      // Just the exact text `true` filters. With it, a signed onboarding is left out; with `false`
      // or no value, signed and unsigned ones are both listed.
      const isWanted = ({ isSigned }: Onboarding) => c.req.query('incomplete_only') !== 'true' || !isSigned
      return answer(own.filter(isWanted).map(toRecord))
    })
    .patch('/company_onboardings/:id{\\d+}', async (c) => {
      // The body is read first because the token that opens the onboarding is in it.
      const sent = await body(c, change)
      const onboarding = opened(sent.token, c.req.param('id'))
      // An omitted field keeps its old value: sending just `vat` leaves the company name alone.
      onboarding.companyName = sent.company_name ?? onboarding.companyName
      onboarding.vat = sent.vat ?? onboarding.vat
      return answer(toRecord(onboarding))
    })
    .post('/company_onboardings/self_serve/signup', async (c) => {
      const sent = await body(c, signup)
      // Checked before anything is stored, so a refused signup leaves neither an account nor an
      // onboarding behind.
      if (isEmailTaken(world, sent.email)) refuse(400, 208, 'EMAIL_ALREADY_TAKEN')
      const account: Account = {
        id: nextId(),
        country: 'be',
        firstName: sent.admin_first_name,
        lastName: sent.admin_last_name,
        email: sent.email,
        prehashedPassword: sent.prehashed_password,
      }
      world.accounts.push(account)
      const company = { companyName: sent.company_name, vat: '', isSigned: false }
      // The onboarding points to the very account pushed above, which is how the list by user
      // finds it by `administrator.id`. It gets an id of its own from a second draw.
      onboardings.push({ id: nextId(), token: randomToken(), administrator: account, ...company })
      return world.signIn(c, account)
    })
    .post('/company_onboardings/signup', async (c) =>
      answer(openSignature(await body(c, signature)).signature),
    )
    .post('/company_onboardings/health_contracts/hellosign', async (c) =>
      answer(openSignature(await body(c, signature.extend(contract))).signature),
    )
    .post('/company_onboardings/health_contracts/signup', async (c) => {
      // Unlike the two routes above, this one also signs the administrator in, and sends the
      // signature's id and address along with that answer.
      const { onboarding, signature: issued } = openSignature(await body(c, signature.extend(contract)))
      return world.signIn(c, onboarding.administrator, { id: issued.id, sign_url: issued.signUrl })
    })
    .post('/company_onboardings/health_contracts/hellosign_success', async (c) => {
      const sent = await body(c, signedContract)
      // Sets the same flag as `onSigned`, so it makes no difference which of the two comes first.
      opened(sent.token, sent.onboarding_id).isSigned = true
      return answer({})
    })
    .post('/companies/check_vat_does_not_exist', async (c) => {
      const sent = await body(c, z.strictObject({ vat: words, company_onboarding_id: z.int() }))
      // A company's own onboarding doesn't count: onboarding 2191 may check `BE0403170701` again,
      // while any other id gets 409 for it.
      if (onboardings.some(({ id, vat }) => vat === sent.vat && id !== sent.company_onboarding_id))
        refuse(409, 409, 'VAT_ALREADY_TAKEN')
      return answer({})
    })
    .get('/company_onboardings/document_preview', paper)
    .get('/company_onboardings/health_contracts/document_preview', paper)
    .get('/public_files/ipid', paper)
    .get('/public_files/terms_and_conditions', paper)

  // These routes pair a path with the fields it accepts. The function handed over is empty, so
  // they leave the onboardings unchanged.
  plainRoutes(world.api, () => {}, {
    'POST /company_onboardings/legal_representative': z.strictObject({
      token,
      legal_representative_email: z.email(),
      legal_representative_first_name: words,
      legal_representative_last_name: words,
      legal_representative_language: lang,
    }),
    'GET /company_admin_invitation': {},
    'POST /company_admin_invitation/validate': z.strictObject({ token }),
    'POST /company_admin_invitation/update_email_lang': z.strictObject({ lang, token }),
  })
}
