import type { Context } from 'hono'
import { found, randomToken } from '../http'
import { signingEndPage, signingPage } from '../pages/signingPage'
import type { Area, World } from '../world'

interface Paper {
  /** The member's id. */
  owner: number
  /** Heads the page. */
  title: string
  /** How an area learns of the signature. It is called once. */
  onSigned?(): void
}

export interface Signature extends Paper {
  id: number
  signUrl: string
  status: 'open' | 'signed' | 'canceled'
}

const allSignatures = (): Signature[] => []

/** What an area answers to the app, which opens the signing page with `signUrl`. */
export function requestSignature(world: World, paper: Paper) {
  const signatures = world.state(allSignatures)
  const issued = { id: 7700 + signatures.length, signUrl: `https://sign.example.test/d?t=${randomToken()}` }
  signatures.push({ ...paper, ...issued, status: 'open' })
  return issued
}

/** The signing page, for the addresses that were issued. `GET /local/signatures` lists them. */
export const signatureService: Area = (world) => {
  const signatures = world.state(allSignatures)
  const asked = (c: Context) => found(signatures.find(({ signUrl }) => signUrl === c.req.param('address')))

  world.outside
    .get('/web/document-signing/:address', (c) => c.html(signingPage(asked(c).title)))
    .post('/web/document-signing/:address/:decision{sign|cancel}', (c) => {
      const signature = asked(c)
      // A second press changes nothing.
      if (signature.status === 'open') {
        signature.status = c.req.param('decision') === 'sign' ? 'signed' : 'canceled'
        if (signature.status === 'signed') signature.onSigned?.()
      }
      return c.json({
        end: `/outside/site/signing/${signature.status === 'signed' ? 'success' : 'canceled'}`,
      })
    })
    .get('/site/signing/:end{success|canceled}', (c) =>
      c.html(signingEndPage(c.req.param('end') === 'success')),
    )

  world.local.get('/signatures', (c) => c.json(signatures))
}
