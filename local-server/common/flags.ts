/*
 * Keeps one world's general feature flags, lists them or finds one by name, and lets a local route
 * switch them.
 */
import { z } from 'zod'
import { answer, body, found } from '../http'
import type { Area } from '../world'

/**
 * `enabled` defaults to true, so a name alone turns a flag on.
 */
export const flagChange = z.strictObject({
  name: z.string(),
  enabled: z.boolean().default(true),
  metadata: z.record(z.string(), z.json()).optional(),
})

/** The flags that hold for everybody. All are off until `POST /local/flags` turns one on. */
export const flags: Area = ({ api, local }) => {
  const enabledFlags = new Map<string, { name: string; featureMetadata?: object }>()

  api.get('/global_services/feature_flags', () => answer([...enabledFlags.values()]))
  api.get('/global_services/feature_flags/by_name/:name', (c) =>
    answer(found(enabledFlags.get(c.req.param('name')))),
  )

  local.post('/flags', async (c) => {
    const { name, enabled, metadata } = await body(c, flagChange)
    // Replaces the whole entry: turning a flag on again without metadata drops the earlier
    // metadata.
    if (enabled) enabledFlags.set(name, { name, featureMetadata: metadata })
    else enabledFlags.delete(name)
    return c.json({})
  })
}
