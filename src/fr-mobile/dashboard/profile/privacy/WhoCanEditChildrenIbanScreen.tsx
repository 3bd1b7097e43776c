import { WhoCanEditBaseScreen } from './WhoCanEditBaseScreen'

export default function WhoCanEditChildrenIbanScreen() {
  return <WhoCanEditBaseScreen subject="whoCanEditChildrenIban" />
}
