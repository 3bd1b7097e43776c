import { formFileName } from './fileNames'

test('a phone sends a member’s own file name as it can be read', () => {
  const { default: PhoneForm } = jest.requireActual('react-native/Libraries/Network/FormData')
  const form = new PhoneForm()
  form.append('file', { uri: 'file:///a', name: formFileName('Reçu d’été (2).pdf') })
  expect(form.getParts()[0].headers['content-disposition']).toContain('filename="Recu_d_ete_2_.pdf"')
})
