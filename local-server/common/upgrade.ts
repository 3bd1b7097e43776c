/*
 * Answers whether an app version must or should be upgraded, from one setting that a local route
 * changes for all versions at once.
 */
import { z } from 'zod'
import { body, checked } from '../http'
import type { Area } from '../world'

const verdict = z.enum(['none', 'encouraged', 'forced'])
/**
 * "5" and "5.12.0" pass, "5." doesn't.
 */
const version = z.object({ os: z.enum(['ios', 'android']), version: z.string().regex(/^\d+(\.\d+)*$/) })

/** `POST /local/upgrade` with `{ "upgrade": "forced" }`, "encouraged" or "none" says what every version is told. */
export const upgrade: Area = ({ host, local }) => {
  let told: z.infer<typeof verdict> = 'none'

  // "forced" sets both flags, "encouraged" just the second, "none" neither.
  host.get('/services/force_mobile_upgrade/:os/:version/:app', (c) =>
    c.json({
      force_upgrade: told === 'forced',
      encourage_upgrade: told !== 'none',
      upgrade_url: `https://store.example/${checked(c.req.param(), version).os}/kivo`,
    }),
  )

  local.post('/upgrade', async (c) => {
    told = (await body(c, z.strictObject({ upgrade: verdict }))).upgrade
    return c.json({})
  })
}
