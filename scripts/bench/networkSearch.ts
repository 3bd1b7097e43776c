import { percentile, typingDelays, type Benchmark } from '../lib/slowBrowser'

// Each is followed by a pause just longer than the search's own, so that results are drawn while keys arrive.
const PIECES = ['ma', 'r', 'ti ', 'olivo ', 'psicologia ', 'elena ortega']

/** Spain's search, as a visitor: typing, then the forty eye doctors of Valencia with their slots. */
const networkSearch: Benchmark = async (newApp) => {
  const app = await newApp()
  const { page } = app
  const button = (name: string | RegExp) => page.getByRole('button', { name }).last()
  await app.open({ country: 'es', language: 'es' })
  await button('Descubre el cuadro médico').click()

  const box = page.getByRole('searchbox').last()
  const delays: number[] = []
  for (const piece of PIECES) {
    delays.push(...(await typingDelays(box, piece)))
    await page.waitForTimeout(520)
    if (piece.endsWith(' ')) await box.clear()
  }

  await box.fill('ojos')
  await button(/^Oftalmología$/).click()
  await page.getByRole('searchbox', { name: 'Ciudad' }).fill('Valencia')
  const pressed = await button(/^Valencia/).evaluateHandle((row) => {
    const at = { time: NaN }
    row.addEventListener('click', ({ timeStamp }) => (at.time = timeStamp), { capture: true })
    return at
  })
  await button(/^Valencia/).click()
  const drawn = await page.waitForFunction(
    () => /Ver todas las horas/.test(document.body.textContent) && performance.now(),
  )
  const listTime = Number(await drawn.jsonValue()) - (await pressed.jsonValue()).time

  return [
    { name: 'Spanish search: typing delay, p98', value: percentile(delays, 98), unit: 'ms', goal: 80 },
    { name: 'Spanish search: 40 results with their slots', value: listTime, unit: 'ms' },
  ]
}
export default networkSearch
