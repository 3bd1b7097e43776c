import { Placeholder } from '../Placeholder'

export default function PhoneUprightScreen() {
  return <Placeholder name="PhoneUprightScreen" />
}
