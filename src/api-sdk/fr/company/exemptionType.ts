import { mutation, url } from '../../core'
import type { Exemption } from '../records/company'

export const useUpdateExemptionMutation = mutation({
  async send({ id, type }: Pick<Exemption, 'id' | 'type'>, { api, cache }) {
    const exemption = await api.patch(url<Exemption>`/exemptions/${id}`, { type })
    await cache.invalidateQueries() // here, so that a refusal refreshes nothing
    return exemption
  },
})
