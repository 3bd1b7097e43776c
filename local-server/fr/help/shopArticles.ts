import type { SampleArticle } from './space'

const [BERRIES, DELIVERY] = ['wellbeing-berries', 'wellbeing-delivery']

/** On the wellbeing store: the two sides of what an order costs. */
export const wellbeingArticles: SampleArticle[] = [
  {
    slug: BERRIES,
    related: [DELIVERY],
    fr: {
      title: 'Payer une partie de ma commande en baies',
      question: 'À quoi servent mes baies ?',
      body: `Elles font baisser le prix de votre commande : **100 baies valent 1 €**, jusqu’à un dixième de la commande et 10 € au plus.
        ! berries
        # Comment faire
        1. Remplissez votre panier.
        2. Dans le panier, choisissez combien de baies vous voulez dépenser.
        3. Payez le reste par carte.
        Vos baies ne partent qu’**une fois la commande payée**. Vous en gagnez en marchant avec vos collègues, et marcher fait du bien : voyez [manger-bouger](https://www.mangerbouger.fr).`,
    },
    en: {
      title: 'Pay part of my order in berries',
      question: 'What are my berries good for?',
      body: `They lower the price of your order: **100 berries are worth €1**, up to a tenth of the order and €10 at most.
        ! berries
        # How it works
        1. Fill your cart.
        2. In the cart, choose how many berries to spend.
        3. Pay the rest by card.
        Your berries only go **once the order is paid**. You earn them by walking with your colleagues, and walking does you good: see [manger-bouger](https://www.mangerbouger.fr).`,
    },
  },
  {
    slug: DELIVERY,
    related: [BERRIES],
    fr: {
      title: 'Quand ma commande arrive-t-elle ?',
      body: `Chaque marque envoie elle-même ses produits. Une commande peut donc arriver en **plusieurs colis**.
        ! parcel
        # Ce que coûte la livraison
        - **4,90 €** par commande, quel que soit le nombre de colis.
        - **Rien** à partir de 40 €, une fois vos baies déduites.
        # Si un colis se fait attendre
        Votre commande indique les dates prévues pour chaque colis. Passé ce délai, écrivez-nous. Vos droits sont sur [service-public.fr](https://www.service-public.fr).`,
    },
    en: {
      title: 'When will my order arrive?',
      body: `Each brand sends its own products, so an order can come in **several parcels**.
        ! parcel
        # What delivery costs
        - **€4.90** an order, however many parcels there are.
        - **Nothing** from €40, once your berries are taken off.
        # If a parcel is late
        Your order shows the expected dates of each parcel. Once they have passed, write to us. Your rights are on [service-public.fr](https://www.service-public.fr).`,
    },
  },
]

const [GET, READ] = ['contact-lens-get-prescription', 'contact-lens-read-prescription']

export const contactLensArticles: SampleArticle[] = [
  {
    slug: GET,
    related: [READ],
    fr: {
      title: 'Obtenir une ordonnance pour mes lentilles',
      body: `Elle vient d’un ophtalmologue. Celle de vos verres correcteurs ne suffit pas : une lentille se pose sur l’œil, et sa correction est différente.
        ! lens
        # Combien de temps elle est valable
        - **1 an** avant 16 ans.
        - **3 ans** à partir de 16 ans.
        Pour trouver un ophtalmologue, consultez l’[annuaire santé](https://annuairesante.ameli.fr).`,
    },
    en: {
      title: 'Get a prescription for my contact lenses',
      body: `It comes from an eye doctor. The one for your glasses won’t do: a contact lens sits on the eye, and its correction is different.
        ! lens
        # How long it’s valid
        - **1 year** under the age of 16.
        - **3 years** from 16 on.
        To find an eye doctor, see the [health directory](https://annuairesante.ameli.fr).`,
    },
  },
  {
    slug: READ,
    related: [GET],
    fr: {
      title: 'Lire l’ordonnance de mes lentilles',
      body: `Elle compte une ligne par œil : **OD** pour le droit, **OG** pour le gauche.
        ! lens
        # Les nombres de chaque ligne
        - La **sphère** : avec un moins si vous voyez mal de loin, avec un plus si vous voyez mal de près.
        - Le **cylindre** et l’**axe**, si vous êtes astigmate.
        - Le **rayon** et le **diamètre** : la forme de la lentille.
        Un nombre manque ? Votre ophtalmologue peut le compléter. L’[annuaire santé](https://annuairesante.ameli.fr) donne son numéro.`,
    },
    en: {
      title: 'Read my contact lens prescription',
      body: `It has one line for each eye: **OD** for the right, **OG** for the left.
        ! lens
        # The numbers on each line
        - The **sphere**: with a minus if you see badly far away, with a plus if you see badly close up.
        - The **cylinder** and the **axis**, if you have astigmatism.
        - The **curve** and the **diameter**: the shape of the lens.
        Is a number missing? Your eye doctor can add it. The [health directory](https://annuairesante.ameli.fr) has their number.`,
    },
  },
  {
    slug: 'contact-lens-forfait',
    related: [GET],
    fr: {
      title: 'Mes lentilles sont-elles remboursées ?',
      question: 'Combien puis-je dépenser ?',
      body: `Oui, jusqu’au montant annuel de vos garanties. Chaque personne de votre contrat a le sien.
        ! shares
        # À savoir
        - Ce qui reste à la fin de l’année **ne se reporte pas**.
        - Les produits d’entretien ne sont pas compris.
        La Sécurité sociale rembourse les lentilles dans certains cas seulement. Ils sont sur [ameli.fr](https://www.ameli.fr).`,
    },
    en: {
      title: 'Are my contact lenses paid back?',
      question: 'How much can I spend?',
      body: `Yes, up to the yearly amount of your plan. Everybody on your plan has their own.
        ! shares
        # Good to know
        - What is left at the end of the year **isn’t carried over**.
        - Cleaning products aren’t included.
        Social Security only pays for contact lenses in some cases. They’re on [ameli.fr](https://www.ameli.fr).`,
    },
  },
  {
    slug: 'contact-lens-legal-info',
    fr: {
      title: 'Conditions de vente des lentilles',
      body: `Les lentilles sont des **dispositifs médicaux**, vendus sur ordonnance. Nos opticiens vérifient la vôtre avant chaque commande.
        ! lens
        # Si vous changez d’avis
        - Vous avez **14 jours** après la livraison, et le retour est offert.
        - Une boîte ouverte n’est pas reprise.
        # Pour vos yeux
        - Lavez-vous les mains avant de toucher vos lentilles, et ne dormez pas avec.
        - N’utilisez **jamais d’eau du robinet** pour les rincer.
        Vos droits sont sur [service-public.fr](https://www.service-public.fr).`,
    },
    en: {
      title: 'Terms of sale for contact lenses',
      body: `Contact lenses are **medical devices**, sold on prescription. Our opticians check yours before each order.
        ! lens
        # If you change your mind
        - You have **14 days** after the delivery, and returning them is free.
        - An opened box isn’t taken back.
        # For your eyes
        - Wash your hands before you touch your lenses, and don’t sleep in them.
        - **Never use tap water** to rinse them.
        Your rights are on [service-public.fr](https://www.service-public.fr).`,
    },
  },
]
