import { Placeholder } from '../Placeholder'

export default function FollowUpScreen() {
  return <Placeholder name="FollowUpScreen" />
}
