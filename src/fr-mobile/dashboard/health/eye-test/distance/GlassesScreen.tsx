import { Placeholder } from '../Placeholder'

export default function GlassesScreen() {
  return <Placeholder name="GlassesScreen" />
}
