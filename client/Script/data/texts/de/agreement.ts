/*
 * Builds the German user agreement as a title and one long string. The body is an introduction and
 * an object that maps each section title to its clauses; sections numbers both and joins
 * everything with \r\n while the module loads. What de.ts spreads into the German table is
 * therefore finished text, with no placeholders left to fill. Titles, clauses and their order
 * match the English agreement section by section, so a number such as 8.5 points to the same
 * subject in both languages.
 */
import { sections, type Texts } from '../Texts';

/**
 * Numbers come from position and must not be typed into the text: Käufe is the sixth key, so i is
 * 5, its heading becomes 【6. Käufe】 and its clauses run from 6.1 to 6.4. A new section or clause
 * shifts the numbers after it; no clause cites another by number. Titles are object keys, so each
 * may occur once, and a title made only of digits would move to the front. Several clauses
 * describe how the game behaves, such as guest accounts (2.1), chances shown beside boxes (5.3)
 * and stored data (8.1 to 8.5), and need rewording when that behaviour changes.
 */
export const agreement: Texts = {
  loginTipsUI_title: 'Nutzungsvereinbarung',
  loginTipsUI_txt: sections(
    'Willkommen bei Corvane Strike. Diese Vereinbarung besteht zwischen dir und dem Betreiber des Spielservers, auf dem du spielst („wir“). Sie sagt, was du von uns erwarten kannst, was wir von dir erwarten und was mit deinen Daten geschieht. Bitte lies sie, bevor du spielst. Mit dem Haken auf dem Anmeldebildschirm nimmst du sie an.',
    {
      'Das Spiel': [
        'Corvane Strike ist ein Online-Spiel. Du brauchst ein Gerät, auf dem es läuft, und eine Verbindung zum Internet. Was dein Anbieter für diese Verbindung berechnet, zahlst du selbst.',
        'Wir geben dir persönlich das Recht, das Spiel zu spielen. Es kostet nichts, ist nicht exklusiv, lässt sich nicht weitergeben und endet mit dieser Vereinbarung.',
        'Wir arbeiten weiter am Spiel. Level, Flugzeuge, Ausrüstung, Preise und Belohnungen können sich ändern, Funktionen können dazukommen oder wegfallen. Wir achten darauf, dass solche Änderungen für alle fair sind.',
        'Ab und zu müssen die Server gewartet werden. Wann immer es geht, kündigen wir das vorher im Spiel an.',
      ],
      'Dein Konto': [
        'Du kannst als Gast spielen. Dein Gastkonto liegt nur auf deinem Gerät: Wenn du das Spiel oder seine Daten löschst oder das Gerät verlierst, kann es niemand zurückholen.',
        'Damit dein Fortschritt sicher ist, verknüpfe dein Konto in den Einstellungen. Danach meldest du dich mit Telefonnummer und Passwort an.',
        'Behalte dein Passwort für dich und nimm eines, das du nirgends sonst benutzt. Was mit deinem Konto geschieht, gilt als von dir getan, es sei denn, du sagst uns rechtzeitig, dass jemand anders es benutzt.',
        'Ein Konto gehört einer Person. Du darfst es nicht verkaufen, kaufen, vermieten oder verschenken.',
      ],
      'Junge Spieler': [
        'Wenn du noch nicht volljährig bist, lies diese Vereinbarung zusammen mit deinen Eltern oder Erziehungsberechtigten. Du darfst nur spielen, wenn sie einverstanden sind.',
        'Käufe von Minderjährigen brauchen jedes Mal die Zustimmung der Eltern oder Erziehungsberechtigten. In den Einstellungen des Geräts lassen sich Käufe sperren oder schützen.',
        'Mach Pausen. Einem Flugzeug, das im Hangar wartet, geht nichts verloren.',
      ],
      'Faires Spiel': [
        'Spiele das Spiel so, wie es ist. Programme, die für dich spielen, das Spiel verändern oder beschleunigen oder mitlesen und verändern, was es sendet, sind nicht erlaubt.',
        'Wenn du einen Fehler findest, der dir einen Vorteil bringt, melde ihn uns und nutze ihn nicht aus. Wir sind für jeden Hinweis dankbar.',
        'Andere sehen deinen Namen in den Ranglisten. Er darf niemanden beleidigen oder bedrohen, kein Recht verletzen und nicht vorgeben, dass du jemand anders oder einer von uns bist.',
        'Wenn du gegen diese Regeln verstößt, können wir dich verwarnen, unfair Gewonnenes zurücknehmen, deinen Namen ändern oder dein Konto für eine Zeit sperren. In schweren Fällen oder bei Wiederholung können wir es für immer schließen. Wir sagen dir, warum, und du kannst uns bitten, die Entscheidung noch einmal zu prüfen.',
      ],
      'Gold, Diamanten und andere Güter': [
        'Gold, Diamanten, Flugzeuge, Ausrüstung, Splitter und alle anderen Güter gibt es nur im Spiel. Du hast das Recht, sie dort zu benutzen. Sie sind kein Geld, und wir zahlen dafür nichts aus.',
        'Güter lassen sich nicht auf andere Konten oder Server übertragen und dürfen nicht außerhalb des Spiels gehandelt werden.',
        'Was in einer Kiste steckt, entscheidet der Zufall. Die Chancen stehen neben jeder Kiste, bevor du sie öffnest. Manche Kisten garantieren nach einer bestimmten Zahl von Öffnungen eine bestimmte Qualität; auch diese Zahl steht dabei.',
      ],
      Käufe: [
        'Manche Güter lassen sich für echtes Geld kaufen. Der volle Preis steht da, bevor du bestätigst. Den Kauf selbst wickelt der Store oder Zahlungsdienst ab, den du wählst, nach seinen eigenen Bedingungen.',
        'Was du bezahlt hast, bekommst du sofort. Kommt etwas nicht an, starte das Spiel mit einer guten Verbindung neu. Fehlt es immer noch, schicke uns die Bestellnummer, und wir bringen es in Ordnung.',
        'Wo dir das Gesetz ein Widerrufsrecht gibt, behältst du es. Wenn du sofortige Lieferung verlangst, kann es mit der Lieferung erlöschen; wir weisen dich darauf hin, wo das gilt.',
        'Schicke niemandem deine Kartendaten per E-Mail oder im Spiel. Wir fragen dort nie danach.',
      ],
      'Videos und Werbung': [
        'Manche Belohnungen gibt es für das Ansehen eines Videos. Du musst nie eines ansehen.',
        'Für den Inhalt der Videos sind die Werbenden verantwortlich. Wenn dich ein Video stört oder dir verboten vorkommt, sag uns Bescheid.',
      ],
      'Deine Daten': [
        'Damit das Spiel läuft, verarbeiten wir: die Nummer deines Kontos, deinen Namen im Spiel, deinen Fortschritt, deinen Besitz im Spiel, deine Einstellungen, Sprache und Art deines Geräts und eine Kennung des Geräts.',
        'Wenn du dich registrierst, speichern wir außerdem deine Telefonnummer und eine geschützte Form deines Passworts, aus der sich das Passwort selbst nicht lesen lässt.',
        'Wenn du etwas kaufst, speichern wir die Bestellnummer und was gekauft wurde. Deine Kartendaten speichern wir nicht.',
        'Wir halten die ersten Schritte neuer Spieler fest, zum Beispiel, ob das erste Gefecht erreicht wurde. So sehen wir, wo das Spiel schwer zu verstehen ist.',
        'Auf deinem Gerät legt das Spiel deine Einstellungen und einen geschützten Spielstand ab, im Browser außerdem ein Cookie, an dem der Server dich als Gast wiedererkennt. Alles verschwindet, wenn du das Spiel oder seine Daten löschst.',
        'Wir benutzen diese Daten, um das Spiel zu betreiben, dir zu helfen, Betrug zu verhindern und das Gesetz zu befolgen. Wir verkaufen sie nicht. Andere bekommen nur, was sie für ihre Aufgabe brauchen, zum Beispiel der Store, in dem du kaufst.',
        'Wir behalten deine Daten, solange es dein Konto gibt. Danach löschen wir sie, bis auf das, was wir nach dem Gesetz aufheben müssen, etwa Belege über Käufe.',
      ],
      'Deine Rechte': [
        'Du kannst fragen, welche Daten wir über dich haben, sie berichtigen lassen, eine Kopie bekommen oder ihrer Nutzung widersprechen.',
        'Du kannst dein Konto jederzeit in den Einstellungen löschen lassen. Aller Fortschritt und alle Güter sind dann für immer verloren, auch die bezahlten.',
        'Du kannst dich auch bei der Datenschutzbehörde an deinem Wohnort beschweren.',
      ],
      'Rechte am Spiel': [
        'Das Spiel, seine Bilder, Klänge, Texte und Programme sind urheberrechtlich geschützt. Diese Vereinbarung überträgt dir keines dieser Rechte.',
        'Du darfst das Spiel gern zeigen: Nimm deine Flüge auf, streame und teile sie, solange du nicht den Eindruck erweckst, wir hätten dich beauftragt.',
      ],
      'Wenn etwas schiefgeht': [
        'Wir tun unser Bestes, damit das Spiel ohne Fehler läuft, können aber nicht versprechen, dass es immer verfügbar und fehlerfrei ist.',
        'Wir haften unbeschränkt für Schäden, die wir vorsätzlich oder grob fahrlässig verursachen, für Schäden an Leben, Körper und Gesundheit und überall dort, wo das Gesetz keine Grenze zulässt. Sonst haften wir nur für Pflichten, ohne die die Vereinbarung keinen Sinn hätte, und nur für Schäden, mit denen zu rechnen war.',
        'Manche Menschen bekommen bei blitzendem Licht Anfälle. Wenn dir das schon einmal passiert ist, frage vor dem Spielen einen Arzt, und höre sofort auf, wenn du dich unwohl fühlst.',
      ],
      'Änderungen und Ende': [
        'Wenn wir diese Vereinbarung ändern müssen, zeigen wir dir den neuen Text im Spiel, bevor er gilt. Bist du nicht einverstanden, kannst du die Vereinbarung beenden, indem du dein Konto löschst.',
        'Du kannst diese Vereinbarung jederzeit ohne Grund beenden. Wir können sie mit einer Frist von dreißig Tagen beenden, zum Beispiel wenn das Spiel eingestellt wird. Bis dahin kannst du benutzen, was dir im Spiel gehört.',
        'Sollte ein Teil dieser Vereinbarung nicht gültig sein, gilt der Rest weiter. Es gilt das Recht des Landes, in dem wir unseren Sitz haben; Regeln, die dich an deinem Wohnort als Verbraucher schützen, gelten ebenfalls.',
      ],
      'Sprich mit uns': [
        'Fragen, Beschwerden und Ideen sind willkommen. Unsere Adresse findest du dort, wo du das Spiel bekommen hast. Bitte nenne die Nummer, die in den Einstellungen unter deinem Namen steht, damit wir dein Konto finden.',
        'Guten Flug, Pilot.',
      ],
    },
  ),
};
