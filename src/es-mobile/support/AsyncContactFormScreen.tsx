import type { EsScreen } from '../typed'
import { ContactForm } from './ContactForm'

export default function AsyncContactFormScreen({ navigation, route }: EsScreen<'AsyncContactForm'>) {
  return <ContactForm initialMessage={route.params?.initialMessage} onClose={() => navigation.goBack()} />
}
