import { Placeholder } from '../Placeholder'

export default function ChooseSetupScreen() {
  return <Placeholder name="ChooseSetupScreen" />
}
