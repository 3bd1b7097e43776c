import type { Area } from '../world'

/** `POST /local/office` puts the app on the insurer's own network, which opens the staff's preferences. */
export const officeNetwork: Area = ({ host, local }) => {
  let inOffice = false

  host.get('/services/get_my_ip', (c) => c.json({ ip: inOffice ? '192.0.2.1' : '203.0.113.7' }))
  host.get('/services/is_trusted_ip', (c) => c.json({ trusted: inOffice }))

  local.post('/office', (c) => {
    inOffice = true
    return c.json({})
  })
}
