import type { EsScreen } from '../../../typed'

export default function MindScreen(_: EsScreen<'Wellbeing'>) {
  return null
}
