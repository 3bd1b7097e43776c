import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { aDocument } from '@test/frClaims'
import { withLocalServer } from '@test/server'
import { renderApp, screenSaying, testApp } from '@test/testApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { frStore } from '../../../../store/frStore'
import { documentGroups } from './feature'

const local = withLocalServer()

test('a paper that is added to a child’s request is the child’s too, and the page names the child', async () => {
  local.signIn(101)
  const routes = { UploadDocument: screenSaying('the picker') }
  await renderApp(testApp([documentGroups, { routes }], { store: frStore }))
  await screen.findByText('Dashboard')
  const documents = [aDocument({ documentGroupId: 9999, beneficiariesInsuranceProfileIds: [203] })]
  const group = { id: 9999, title: 'Lunettes', emoji: '👓', context: null, createdAt: '2026-01-05T10:00:00' }
  const documentGroup = { ...group, documents, careEvents: [] }
  act(() => rootNavigation.navigate('InsuranceDocumentsGroup', { documentGroup }))
  await screen.findByText(/ · Zoé$/)

  fireEvent.press(screen.getAllByRole('button').at(-2)!)
  await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe('UploadDocument'))
  expect(rootNavigation.getCurrentRoute()?.params).toMatchObject({
    documentGroupId: 9999,
    selectedBeneficiaryId: 203,
  })
})
