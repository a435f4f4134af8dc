/*
 * Supplies the French user agreement as two texts, a title and one long body. The body is put
 * together by sections from an opening paragraph and an object whose keys are the headings and
 * whose arrays hold the paragraphs below them. The opening paragraph is a separate argument
 * because it stands before the first heading. The wording addresses the player with the formal
 * "vous", unlike the battle and skill texts, which use "tu". Apostrophes are typographic, so they
 * don't end the single-quoted strings.
 */
import { sections, type Texts } from '../Texts';

/**
 * Headings are property names, so each must be unique, and their written order is the order in
 * which JavaScript lists them. A heading made of digits alone, such as '2', would break that by
 * moving ahead of the others. Achats needs no quotes because it is a valid identifier; headings
 * with spaces, hyphens or apostrophes do. Several paragraphs describe concrete behaviour: guest
 * accounts kept on the device alone, odds shown beside each box, account deletion in the settings,
 * thirty days' notice. A change to any of these in the game has to be carried into this text as
 * well.
 */
export const agreement: Texts = {
  loginTipsUI_title: 'Conditions d’utilisation',
  loginTipsUI_txt: sections(
    'Bienvenue dans Corvane Strike. Ce contrat vous lie à l’exploitant du serveur sur lequel vous jouez (« nous »). Il dit ce que vous pouvez attendre de nous, ce que nous attendons de vous et ce que deviennent vos données. Veuillez le lire avant de jouer. En cochant la case de l’écran de connexion, vous l’acceptez.',
    {
      'Le jeu': [
        'Corvane Strike est un jeu en ligne. Il vous faut un appareil capable de le faire tourner et une connexion à internet. Les frais de cette connexion sont à votre charge.',
        'Nous vous accordons un droit personnel de jouer. Il est gratuit, non exclusif et incessible, et il prend fin avec ce contrat.',
        'Nous continuons de travailler sur le jeu. Les niveaux, les avions, l’équipement, les prix et les récompenses peuvent changer, et des fonctions peuvent apparaître ou disparaître. Nous veillons à ce que ces changements soient justes pour tous les joueurs.',
        'Les serveurs ont parfois besoin de maintenance. Quand c’est possible, nous l’annonçons d’avance dans le jeu.',
      ],
      'Votre compte': [
        'Vous pouvez jouer en invité. Votre compte d’invité n’est gardé que sur votre appareil : si vous supprimez le jeu ou ses données, ou si vous perdez l’appareil, personne ne pourra le rétablir.',
        'Pour protéger votre progression, liez votre compte dans les paramètres. Vous vous connecterez alors avec votre numéro de téléphone et un mot de passe.',
        'Gardez votre mot de passe pour vous et choisissez-en un que vous n’utilisez nulle part ailleurs. Ce qui est fait avec votre compte est réputé fait par vous, sauf si vous nous signalez à temps que quelqu’un d’autre s’en est emparé.',
        'Un compte appartient à une seule personne. Vous ne pouvez ni le vendre, ni l’acheter, ni le louer, ni le donner.',
      ],
      'Jeunes joueurs': [
        'Si vous n’êtes pas majeur là où vous vivez, demandez à vos parents ou tuteurs de lire ce contrat avec vous. Vous ne pouvez jouer qu’avec leur accord.',
        'Chaque achat fait par un mineur demande l’accord d’un parent ou tuteur. Les parents peuvent désactiver ou protéger les achats dans les paramètres de l’appareil.',
        'Faites des pauses. Un avion qui attend au hangar ne perd rien.',
      ],
      'Fair-play': [
        'Jouez au jeu tel qu’il est. Les programmes qui jouent à votre place, modifient le jeu, lisent ou changent ce qu’il envoie ou l’accélèrent sont interdits.',
        'Si vous trouvez un défaut qui vous avantage, signalez-le et ne vous en servez pas. Nous vous sommes reconnaissants de chaque signalement.',
        'Votre nom est visible dans les classements. Il ne doit insulter ni menacer personne, ni enfreindre la loi, ni faire croire que vous êtes quelqu’un d’autre ou l’un de nous.',
        'Si vous enfreignez ces règles, nous pouvons vous avertir, reprendre ce qui a été gagné déloyalement, changer votre nom ou bloquer votre compte pour un temps. Dans les cas graves ou en cas de récidive, nous pouvons fermer le compte définitivement. Nous vous disons pourquoi, et vous pouvez nous demander de réexaminer la décision.',
      ],
      'Or, diamants et autres biens': [
        'L’or, les diamants, les avions, l’équipement, les fragments et tous les autres biens n’existent que dans le jeu. Vous avez le droit de les y utiliser. Ce n’est pas de l’argent, et nous ne versons rien en échange.',
        'Les biens ne peuvent pas être transférés vers d’autres comptes ou serveurs, ni échangés hors du jeu.',
        'Les caisses contiennent des biens tirés au sort. Les probabilités de chaque caisse sont affichées à côté d’elle avant que vous l’ouvriez. Certaines caisses garantissent une qualité après un certain nombre de tirages ; ce nombre est affiché lui aussi.',
      ],
      Achats: [
        'Certains biens s’achètent avec de l’argent réel. Le prix total est affiché avant que vous confirmiez. L’achat lui-même est traité par la boutique ou le service de paiement de votre choix, selon ses propres conditions.',
        'Les biens que vous avez payés sont livrés aussitôt. Si quelque chose n’arrive pas, relancez le jeu avec une bonne connexion. S’il manque toujours, envoyez-nous le numéro de commande et nous réglerons le problème.',
        'Là où la loi vous donne un droit de rétractation, vous le gardez. En demandant une livraison immédiate, vous pouvez perdre ce droit dès que les biens sont arrivés ; nous le signalons là où cela s’applique.',
        'N’envoyez jamais vos données de carte à personne, ni par e-mail ni dans le jeu. Nous ne les demandons pas ainsi.',
      ],
      'Vidéos et publicité': [
        'Certaines récompenses s’obtiennent en regardant une vidéo. Vous n’êtes jamais obligé d’en regarder une.',
        'Les annonceurs sont responsables de ce que montrent les vidéos. Si une vidéo vous gêne ou vous semble illicite, faites-le-nous savoir.',
      ],
      'Vos données': [
        'Pour faire fonctionner le jeu, nous traitons : le numéro de votre compte, votre nom dans le jeu, votre progression, ce que vous y possédez, vos paramètres, la langue et le type de votre appareil, et un identifiant de l’appareil.',
        'Si vous vous inscrivez, nous gardons aussi votre numéro de téléphone et une forme protégée de votre mot de passe, dont le mot de passe lui-même ne peut être tiré.',
        'Si vous achetez quelque chose, nous gardons le numéro de commande et ce qui a été acheté. Nous ne gardons pas vos données de carte.',
        'Nous enregistrons les premiers pas des nouveaux joueurs, par exemple s’ils ont atteint le premier combat, pour savoir où le jeu est difficile à comprendre.',
        'Sur votre appareil, le jeu garde vos paramètres et une sauvegarde protégée, et dans un navigateur aussi un cookie grâce auquel le serveur vous reconnaît comme invité. Tout disparaît quand vous supprimez le jeu ou ses données.',
        'Nous utilisons ces données pour faire fonctionner le jeu, vous aider, empêcher la triche et remplir nos obligations légales. Nous ne les vendons pas. D’autres ne reçoivent que ce dont ils ont besoin pour leur tâche, par exemple la boutique où vous achetez.',
        'Nous gardons vos données aussi longtemps que votre compte existe. Ensuite nous les supprimons, sauf ce que la loi nous impose de garder, comme les traces des achats.',
      ],
      'Vos droits': [
        'Vous pouvez nous demander quelles données nous avons sur vous, les faire corriger, en recevoir une copie ou vous opposer à leur utilisation.',
        'Vous pouvez faire supprimer votre compte à tout moment dans les paramètres. Toute la progression et tous les biens sont alors perdus pour de bon, y compris ceux que vous avez payés.',
        'Vous pouvez aussi vous adresser à l’autorité de protection des données du lieu où vous vivez.',
      ],
      'Droits sur le jeu': [
        'Le jeu, ses images, ses sons, ses textes et ses programmes sont protégés par le droit d’auteur. Ce contrat ne vous transfère aucun de ces droits.',
        'Vous pouvez montrer le jeu : filmez vos vols, diffusez-les et partagez-les, tant que vous ne laissez pas croire que nous vous l’avons demandé.',
      ],
      'En cas de problème': [
        'Nous faisons de notre mieux pour que le jeu marche sans défaut, mais nous ne pouvons promettre qu’il soit toujours disponible ou exempt d’erreurs.',
        'Nous répondons pleinement des dommages que nous causons volontairement ou par négligence grave, des atteintes à la vie, au corps et à la santé, et partout où la loi n’admet pas de limite. Sinon, nous ne répondons que des obligations sans lesquelles le contrat n’aurait pas de sens, et seulement des dommages prévisibles.',
        'Certaines personnes ont des crises en voyant des lumières clignotantes. Si cela vous est déjà arrivé, consultez un médecin avant de jouer, et arrêtez aussitôt si vous vous sentez mal.',
      ],
      'Changements et fin': [
        'Si nous devons changer ce contrat, nous vous montrons le nouveau texte dans le jeu avant qu’il prenne effet. Si vous n’êtes pas d’accord, vous pouvez mettre fin au contrat en supprimant votre compte.',
        'Vous pouvez mettre fin à ce contrat à tout moment, sans donner de raison. Nous pouvons y mettre fin avec un préavis de trente jours, par exemple si le jeu s’arrête. Jusque-là, vous pouvez utiliser ce que vous possédez dans le jeu.',
        'Si une partie de ce contrat se révèle nulle, le reste demeure valable. Le droit du pays où nous sommes établis s’applique ; les règles qui vous protègent comme consommateur là où vous vivez s’appliquent aussi.',
      ],
      'Nous écrire': [
        'Les questions, les plaintes et les idées sont les bienvenues. Vous trouverez notre adresse là où vous avez obtenu le jeu. Ajoutez le numéro qui figure sous votre nom dans les paramètres, pour que nous trouvions votre compte.',
        'Bon vol, pilote.',
      ],
    },
  ),
};
