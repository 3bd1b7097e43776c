import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { arrivals } from '@local-server/common/uploads'
import { withLocalServer } from '@test/server'
import { renderApp, screenSaying, testApp } from '@test/testApp'
import { files } from '@/platform/files'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { frStore } from '../../../store/frStore'
import { documentUpload } from './feature'

jest.mock('@/shared/common-mobile/papers/looking/DocumentPreview', () => ({ DocumentPreview: () => null }))
jest.mock('../../help/support-chat/ContactUsLink', () => ({ ContactUsLink: () => null }))
const local = withLocalServer()

const isAt = (name: string) => waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe(name))

/** As from the picker. */
async function choose(purpose: object, fileName: string) {
  const fileUri = await files.write('cache', fileName, new TextEncoder().encode(`%PDF-1.7 ${fileName}`))
  const file = { fileUri, fileName, mimeType: 'application/pdf' }
  act(() => rootNavigation.navigate('UploadDocument', purpose))
  act(() => rootNavigation.navigate('UploadPreview', { ...purpose, ...file }))
}

test.each([
  ['a claim', { relatedCareEventId: 1101 }],
  ['a request', { documentGroupId: 1301 }],
  ['a child’s certificate', { documentType: 'attestation' as const, selectedBeneficiaryId: 203 }],
])(
  'a paper for %s that we know is told once its page is gone, and another goes there too',
  async (_, purpose) => {
    local.signIn(101)
    const routes = { CareEventDetail: screenSaying('claim'), InsuranceTab: screenSaying('tab') }
    await renderApp(testApp([documentUpload, { routes }], { store: frStore }))
    await screen.findByText('Dashboard')
    local.fault({ path: '/insurance_documents', method: 'POST', status: 409, kivocode: 322 })
    await choose(purpose, 'paper.pdf')
    fireEvent.press(await screen.findByText('Send'))
    await isAt('Dashboard')
    fireEvent.press(await screen.findByText('What now?'))
    await isAt('UploadedDuplicate')
    fireEvent.press(await screen.findByText('Send another document'))
    await isAt('UploadDocument')
    expect(rootNavigation.getCurrentRoute()?.params).toMatchObject(purpose)
    expect(rootNavigation.getCurrentRoute()?.params).not.toHaveProperty('fileUri')
  },
)

test('a paper that waits in its preview isn’t lost to the next, and each is sent for what it is', async () => {
  local.signIn(101)
  await renderApp(testApp([documentUpload], { store: frStore }))
  await screen.findByText('Dashboard')
  await choose({ documentType: 'attestation', selectedBeneficiaryId: 202 }, 'certificate.pdf')
  await screen.findByText('Send')
  await choose({ selectedBeneficiaryId: 201 }, 'bill.pdf')
  const sent = [
    { fields: { document_type: 'claim', selected_beneficiary_id: '201' } },
    { fields: { document_type: 'attestation', selected_beneficiary_id: '202' } },
  ]
  for (const count of [1, 2]) {
    fireEvent.press((await screen.findAllByText('Send')).at(-1)!)
    await waitFor(() => expect(local.world.state(arrivals)).toMatchObject(sent.slice(0, count)))
  }
  await isAt('Dashboard')
})
