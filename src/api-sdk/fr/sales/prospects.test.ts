import { frCallbacks } from '@local-server/fr/sales/prospects'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { runServices } from '@test/services'
import { act, waitFor } from '@testing-library/react-native'
import { files } from '@/platform/files'
import * as firms from './accountingFirms'
import * as lookups from './companyLookups'
import * as prospects from './prospects'
import * as contact from './salesContact'
import { useOngoingSelfServeSubscriptions } from './signUps'

const server = withLocalServer()
const prospect = { email: 'zoe@example.test' }

runServices(server, 134, {
  firm: [() => firms.useAccountingFirmFromPartnerCodeDataQuery('a+b&c')],
  mayAddAccountants: [() => firms.useCanAddAccountantsAsAdminsFromPartnerCodeQuery('a+b&c')],
  addAccountants: [firms.useAddAccountantsAsAdminsFromPartnerCodeMutation, { partnerCode: 'a+b&c' }],
  collectiveAgreement: [() => lookups.useCompanyGuessCCNQuery('552100554', { nafCode: '62.01Z' })],
  franchise: [() => lookups.useFranchiseQuery({ franchiseId: 3 })],
  franchiseByName: [() => lookups.useFranchiseQuery({ franchiseName: 'Le Fournil' })],
  quoteRequest: [() => prospects.useProspectQuoteRequestQuery(9)],
  companyQuoteRequest: [() => prospects.useCompanyProspectQuoteRequestQuery(9)],
  companyQuoteMail: [prospects.useCompanySendQuoteEmailMutation, prospect],
  companyAccount: [prospects.useCompanyNotifyAccountCreationMutation, prospect],
  quoteMail: [prospects.useIndividualSendQuoteEmailMutation, prospect],
  account: [prospects.useIndividualNotifyAccountCreationMutation, prospect],
  registration: [prospects.useRegisterProspectMutation, prospect],
  features: [contact.useSalesInboundFeatures],
  identity: [contact.useSelfServeProspectIdentifyIntercom, prospect],
  chat: [contact.useSelfServeRequestChatMutation, prospect],
  signUps: [useOngoingSelfServeSubscriptions],
})

test('a call is asked for with what is known, the files last', async () => {
  const fileUri = await files.write('cache', 'table.pdf', new TextEncoder().encode('%PDF-1'))
  const { result } = renderApiHook(server, contact.useSelfServeRequestCallbackMutation)
  const request = { ...prospect, requestType: 'callback', message: 'Bonjour', context: 'pricing' }
  const attached = ['a.pdf', 'b.pdf'].map((fileName) => ({ fileUri, fileName }))
  await act(async () => {
    await result.current.mutateAsync({ ...request, callbackConsent: false })
    await result.current.mutateAsync({
      ...request,
      qualificationCompany: { nEmployees: 12 },
      userId: 134,
      callbackConsent: true,
      files: attached,
    })
  })
  const always = ['request_type', 'email', 'firstname', 'lastname', 'message', 'context']
  expect(server.world.state(frCallbacks)).toMatchObject([
    { parts: always },
    {
      qualification_company: { n_employees: 12 },
      callback_consent: 'true',
      parts: [...always, 'qualification_company', 'user_id', 'callback_consent', 'a.pdf', 'b.pdf'],
    },
  ])
})

test('a company that nobody knows is a failure, which isn’t tried again', async () => {
  const { result, sdk } = renderApiHook(server, () => [
    lookups.useCompanyInfoFromSirenQuery('552100554'),
    lookups.useCompanyInfoFromSirenQuery('000000000'),
    lookups.useCompanyInfoFromSirenQuery(''),
    lookups.useCompanyInfoFromSirenQuery('552100555', { enabled: false }),
  ])
  await waitFor(() => expect(result.current[1]?.error).toMatchObject({ success: false, siren: '000000000' }))
  await waitFor(() => expect(result.current[0]?.data).toMatchObject({ success: true }))
  expect(server.requests).toHaveLength(2)
  await expect(lookups.useCompanyGuessCCNQuery.fetch(sdk, '', {})).rejects.toThrow('Siren is required')
  expect(server.requests).toHaveLength(2)
})
