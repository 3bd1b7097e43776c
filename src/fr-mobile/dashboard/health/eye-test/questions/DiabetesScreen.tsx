import { Placeholder } from '../Placeholder'

export default function DiabetesScreen() {
  return <Placeholder name="DiabetesScreen" />
}
