import { frDocuments } from '@local-server/fr/documents/documents'
import { frMembers, type Insured } from '@local-server/fr/members'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { useGroup } from './useGroup'

const server = withLocalServer()

/** A prescription and a bill, which the server has. */
function send() {
  const { result } = renderApiHook(server, useGroup, { as: 101 })
  const documents = server.world.state(frDocuments)
  const member = server.world.state(frMembers).byId(101) as Insured
  const documentGroupId = documents.addGroup(member, { title: 'Optique', emoji: '👓' })
  const photo = { bytes: new Uint8Array(9), contentType: 'image/jpeg' }
  const papers = [1, 2].map(() => documents.add(member, photo, { type: 'claim', documentGroupId }).record)
  return { withdraw: () => result.current.withdraw(documentGroupId), documents, papers, documentGroupId }
}

test('a request keeps all of its papers once the insurer reads one of them', async () => {
  const { withdraw, documents, papers } = send()
  papers[1]!.status = 'extraction_under_review'
  expect(await withdraw()).toBe(false)
  expect(papers.every(({ id }) => documents.all.has(id))).toBe(true)
})

test('a request that is gone already counts as withdrawn: only the last answer was lost', async () => {
  const { withdraw, documents, documentGroupId } = send()
  expect(await withdraw()).toBe(true)
  expect(documents.groups.has(documentGroupId)).toBe(false)
  expect(await withdraw()).toBe(true)
})
