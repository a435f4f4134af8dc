/*
 * Builds the English user agreement as a title and one long string. The body passes through
 * sections, which takes the introduction and an object of clauses by section title, adds the
 * numbers and returns a single text. This happens once, when the module loads, and en.ts spreads
 * the result into the English table. The same text serves as the fallback for a language that has
 * no agreement of its own.
 */
import { sections, type Texts } from '../Texts';

/**
 * The first section comes out as an empty line, then 【1. The Game】, then "1.1 Corvane Strike is an
 * online game. ..." and so on to 1.4. In all, 13 sections with 44 clauses give 71 lines: the
 * introduction, 13 empty lines, 13 headings and the clauses. Each array element is one clause with
 * its own number, so splitting a string in two adds a clause and renumbers the rest of its
 * section. Add, remove or move clauses in the German agreement as well, or the same number will
 * mean different things in the two languages.
 */
export const agreement: Texts = {
  loginTipsUI_title: 'User Agreement',
  loginTipsUI_txt: sections(
    'Welcome to Corvane Strike. This agreement is between you and the operator of the game server that you play on ("we"). It says what you may expect from us, what we expect from you, and what happens to your data. Please read it before you play. By ticking the box on the login screen you accept it.',
    {
      'The Game': [
        'Corvane Strike is an online game. You need a device that can run it and a connection to the internet. What your provider charges for that connection is yours to pay.',
        'We give you a personal right to play the game. It is free of charge, it is not exclusive, you cannot pass it on, and it ends with this agreement.',
        'We keep working on the game. Levels, planes, equipment, prices and rewards may change, and features may come and go. We take care that such changes are fair to all players.',
        'From time to time the servers need maintenance. Whenever we can, we announce it in the game beforehand.',
      ],
      'Your Account': [
        'You can play as a guest. Your guest account is kept on your device alone: if you delete the game or its data, or lose the device, nobody can bring a guest account back.',
        'To keep your progress safe, link your account in the settings. You then log in with your phone number and a password.',
        'Keep your password to yourself, and choose one that you use nowhere else. What is done with your account counts as done by you, unless you tell us in time that somebody else has got hold of it.',
        'An account belongs to one person. You may not sell it, buy it, rent it or give it away.',
      ],
      'Young Players': [
        'If you are not yet of age where you live, ask your parents or guardians to read this agreement with you. You may play only if they agree.',
        'Purchases by minors need the consent of a parent or guardian each time. Parents can switch off or protect purchases in the settings of the device.',
        'Take breaks. A plane that waits in the hangar loses nothing.',
      ],
      'Fair Play': [
        'Play the game as it is. Programs that play for you, change the game, read or alter what it sends, or speed it up are not allowed.',
        'If you find a fault that gives you an advantage, tell us and do not use it. We are grateful for every report.',
        'Your name is seen by others on the leaderboards. It must not insult or threaten anybody, break the law, or pretend that you are somebody else or one of us.',
        'If you break these rules we may warn you, take back what was gained unfairly, change your name, or block your account for a time. In serious cases, or if it happens again, we may close the account for good. We tell you why, and you can ask us to look at the decision again.',
      ],
      'Gold, Diamonds and Other Goods': [
        'Gold, diamonds, planes, equipment, shards and all other goods exist only in the game. You have the right to use them there. They are not money, and we do not pay out anything for them.',
        'Goods cannot be transferred to other accounts or servers, and they may not be traded outside the game.',
        'Boxes hold goods that are drawn by chance. The chances of every box are shown next to it before you open it. Some boxes guarantee a certain quality after a number of draws; that number is shown too.',
      ],
      Purchases: [
        'Some goods can be bought with real money. The full price is shown before you confirm. The purchase itself is handled by the store or payment service that you choose, under its own terms.',
        'Goods that you have paid for are delivered at once. If something that you have paid for does not arrive, restart the game with a working connection. If it is still missing, send us the order number and we will put it right.',
        'Where the law gives you the right to withdraw from a purchase, you keep it. By asking for delivery at once, you may lose that right as soon as the goods have arrived; we point this out where it applies.',
        'Never send anybody your card details by e-mail or in the game. We do not ask for them there.',
      ],
      'Videos and Advertising': [
        'Some rewards can be had by watching a video. You are never obliged to watch one.',
        'What the videos show is the responsibility of the advertisers. If a video bothers you or seems unlawful, please let us know.',
      ],
      'Your Data': [
        'To run the game we process: the number of your account, your name in the game, your progress, what you own in the game, your settings, the language and the kind of your device, and an identifier of the device.',
        'If you register, we also keep your phone number and a protected form of your password from which the password itself cannot be read.',
        'If you buy something, we keep the order number and what was bought. We do not keep your card details.',
        'We record the first steps of new players, such as whether the first battle was reached, in order to find out where the game is hard to understand.',
        'On your device the game stores your settings and a protected save, and in a browser also a cookie by which the server recognises you as a guest. All of it disappears when you delete the game or its data.',
        'We use this data to run the game, to help you, to stop cheating and to meet our legal duties. We do not sell it. Others receive only what they need for their task, for example the store in which you buy.',
        'We keep your data for as long as your account exists. After that we delete it, apart from what the law tells us to keep, such as records of purchases.',
      ],
      'Your Rights': [
        'You may ask us which data about you we hold, have it corrected, receive a copy of it, or object to its use.',
        'You can have your account deleted at any time in the settings. All progress and all goods are then lost for good, including those that you have paid for.',
        'You may also complain to the data protection authority of the place where you live.',
      ],
      'Rights to the Game': [
        'The game, its pictures, sounds, texts and programs are protected by copyright. This agreement does not transfer any of these rights to you.',
        'You are welcome to show the game: record your flights, stream them and share them, as long as you do not suggest that we have asked you to.',
      ],
      'If Something Goes Wrong': [
        'We do our best to keep the game running without faults, but we cannot promise that it will always be available or free of errors.',
        'We are fully liable for damage that we cause on purpose or through gross negligence, for harm to life, body and health, and wherever the law does not allow a limit. Otherwise we are liable only for duties without which the agreement would make no sense, and only for damage that could be expected.',
        'Some people have seizures when they see flashing lights. If this has ever happened to you, ask a doctor before you play, and stop at once if you feel unwell.',
      ],
      'Changes and the End': [
        'If we need to change this agreement, we show you the new text in the game before it takes effect. If you do not agree, you can end the agreement by deleting your account.',
        'You may end this agreement at any time, without giving a reason. We may end it with notice of thirty days, for example when the game comes to an end. Until then you can use what you own in the game.',
        'If a part of this agreement turns out not to be valid, the rest still holds. The law of the country in which we are based applies; rules that protect you as a consumer where you live apply as well.',
      ],
      'Talk to Us': [
        'Questions, complaints and ideas are welcome. You will find our address where you got the game. Please add the number shown under your name in the settings, so that we can find your account.',
        'Clear skies, pilot.',
      ],
    },
  ),
};
