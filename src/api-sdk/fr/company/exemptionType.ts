/*
 * Changes the type of an exemption on the server, then refreshes what is cached.
 */
import { mutation, url } from '../../core'
import type { Exemption } from '../records/company'

export const useUpdateExemptionMutation = mutation({
  send: ({ id, type }: Pick<Exemption, 'id' | 'type'>, { api }) =>
    api.patch(url<Exemption>`/exemptions/${id}`, { type }),
  // An empty key is a prefix of every key, so success refreshes everything and failure nothing.
  refresh: (_exemption, _tools, error) => (error ? [] : [[]]),
  waits: true,
})
