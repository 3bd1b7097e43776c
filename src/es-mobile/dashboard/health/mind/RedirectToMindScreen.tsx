import type { EsScreen } from '../../../typed'

export default function RedirectToMindScreen(_: EsScreen<'RedirectToMindScreen'>) {
  return null
}
