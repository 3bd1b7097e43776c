import { Placeholder } from '../Placeholder'

export default function EyesightScreen() {
  return <Placeholder name="EyesightScreen" />
}
