import { act, waitFor } from '@testing-library/react-native'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { useHelpArticle } from './queries'

const server = withLocalServer()

test('an article that was just read comes in the language that is chosen now', async () => {
  let locale = 'fr'
  const { result, rerender } = renderApiHook(server, () => useHelpArticle('devis-et-brss', locale))
  await waitFor(() => expect(result.current.helpArticle).toBeDefined())
  const french = result.current.helpArticle?.title
  locale = 'en'
  await act(async () => rerender({}))
  await waitFor(() => expect(result.current.helpArticle).toBeDefined())
  expect(result.current.helpArticle?.title).not.toBe(french)
})
