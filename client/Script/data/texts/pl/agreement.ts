/*
 * Supplies the Polish user agreement as two texts, a title and one long body. The body is
 * assembled by sections from an opening paragraph and an object that maps thirteen headings to
 * their lists of paragraphs. This happens once, when the module loads, and the result goes into
 * the Polish table as an ordinary entry. The agreement describes how the game behaves as well as
 * the legal terms, so it has to be kept in step with the features it mentions.
 */
import { sections, type Texts } from '../Texts';

/**
 * The headings are object keys, so their order in the source is the order in which the object
 * lists them; a heading made of digits alone would jump to the front. Quotes are needed where a
 * heading contains spaces, and Gra, Zakupy and Kontakt do without them. Several paragraphs make
 * promises that a change elsewhere can break: guest accounts live on the device alone, box odds
 * are stated before opening, accounts can be deleted in the settings, and notice is thirty days.
 * The player is addressed with the capitalised forms Ty, Ciebie and Twoje, as in a Polish letter.
 */
export const agreement: Texts = {
  loginTipsUI_title: 'Umowa użytkownika',
  loginTipsUI_txt: sections(
    'Witaj w Corvane Strike. Ta umowa jest zawierana między Tobą a operatorem serwera gry, na którym grasz („my”). Mówi, czego możesz oczekiwać od nas, czego my oczekujemy od Ciebie i co dzieje się z Twoimi danymi. Przeczytaj ją, zanim zaczniesz grać. Zaznaczając pole na ekranie logowania, akceptujesz ją.',
    {
      Gra: [
        'Corvane Strike to gra online. Potrzebujesz urządzenia, na którym gra działa, oraz połączenia z internetem. Opłaty dostawcy za to połączenie ponosisz Ty.',
        'Udzielamy Ci osobistego prawa do korzystania z gry. Jest ono bezpłatne i niewyłączne, nie można go przenieść na inną osobę i wygasa wraz z tą umową.',
        'Stale pracujemy nad grą. Poziomy, samoloty, ekwipunek, ceny i nagrody mogą się zmieniać, a funkcje mogą się pojawiać i znikać. Dbamy o to, by takie zmiany były uczciwe wobec wszystkich graczy.',
        'Od czasu do czasu serwery wymagają prac technicznych. Gdy tylko to możliwe, zapowiadamy je wcześniej w grze.',
      ],
      'Twoje konto': [
        'Możesz grać jako gość. Konto gościa jest przechowywane wyłącznie na Twoim urządzeniu: jeśli usuniesz grę lub jej dane albo stracisz urządzenie, nikt nie zdoła odzyskać takiego konta.',
        'Aby zabezpieczyć postępy, połącz konto w ustawieniach. Odtąd logujesz się numerem telefonu i hasłem.',
        'Nie zdradzaj nikomu hasła i wybierz takie, którego nie używasz nigdzie indziej. To, co zrobiono z Twojego konta, uznaje się za zrobione przez Ciebie, chyba że w porę powiadomisz nas, że przejął je ktoś inny.',
        'Konto należy do jednej osoby. Nie wolno go sprzedawać, kupować, wynajmować ani oddawać.',
      ],
      'Młodzi gracze': [
        'Jeśli w świetle prawa Twojego kraju nie jesteś jeszcze osobą pełnoletnią, poproś rodziców lub opiekunów, by przeczytali tę umowę razem z Tobą. Możesz grać tylko za ich zgodą.',
        'Zakupy osób niepełnoletnich wymagają za każdym razem zgody rodzica lub opiekuna. Rodzice mogą wyłączyć lub zabezpieczyć zakupy w ustawieniach urządzenia.',
        'Rób przerwy. Samolot, który czeka w hangarze, niczego nie traci.',
      ],
      'Uczciwa gra': [
        'Graj w grę taką, jaka jest. Niedozwolone są programy, które grają za Ciebie, zmieniają grę, odczytują lub modyfikują to, co ona wysyła, albo ją przyspieszają.',
        'Jeśli znajdziesz błąd, który daje Ci przewagę, zgłoś go nam i nie wykorzystuj go. Jesteśmy wdzięczni za każde zgłoszenie.',
        'Inni widzą Twoją nazwę w rankingach. Nie może ona nikogo obrażać ani nikomu grozić, łamać prawa ani sugerować, że jesteś kimś innym lub jednym z nas.',
        'Jeśli złamiesz te zasady, możemy Cię ostrzec, odebrać to, co zdobyto nieuczciwie, zmienić Twoją nazwę lub zablokować konto na pewien czas. W poważnych przypadkach lub gdy sytuacja się powtórzy, możemy zamknąć konto na stałe. Podamy Ci powód, a Ty możesz poprosić nas o ponowne rozpatrzenie decyzji.',
      ],
      'Złoto, diamenty i inne dobra': [
        'Złoto, diamenty, samoloty, ekwipunek, fragmenty i wszystkie inne dobra istnieją tylko w grze. Masz prawo z nich tam korzystać. Nie są pieniędzmi i nic za nie nie wypłacamy.',
        'Dóbr nie można przenosić na inne konta ani serwery i nie wolno nimi handlować poza grą.',
        'Skrzynki zawierają dobra wybierane losowo. Szanse dla każdej skrzynki są podane obok niej, zanim ją otworzysz. Niektóre skrzynki gwarantują określoną jakość po pewnej liczbie losowań; ta liczba również jest podana.',
      ],
      Zakupy: [
        'Niektóre dobra można kupić za prawdziwe pieniądze. Pełna cena jest podana, zanim potwierdzisz zakup. Sam zakup obsługuje wybrany przez Ciebie sklep lub serwis płatniczy na własnych warunkach.',
        'Opłacone dobra są dostarczane od razu. Jeśli coś, za co zapłacono, nie dotrze, uruchom grę ponownie przy działającym połączeniu. Jeśli nadal tego brakuje, wyślij nam numer zamówienia, a naprawimy to.',
        'Jeśli prawo pozwala Ci odstąpić od zakupu, zachowujesz to uprawnienie. Żądając natychmiastowej dostawy, możesz je utracić z chwilą, gdy dobra dotrą; informujemy o tym tam, gdzie ma to zastosowanie.',
        'Nigdy nie wysyłaj nikomu danych swojej karty e-mailem ani w grze. Nie prosimy o nie w ten sposób.',
      ],
      'Filmy i reklamy': [
        'Niektóre nagrody można dostać za obejrzenie filmu. Nigdy nie masz obowiązku żadnego oglądać.',
        'Za treść filmów odpowiadają reklamodawcy. Jeśli jakiś film Ci przeszkadza lub wydaje się niezgodny z prawem, daj nam znać.',
      ],
      'Twoje dane': [
        'Aby gra mogła działać, przetwarzamy: numer Twojego konta, Twoją nazwę w grze, Twoje postępy, to, co posiadasz w grze, Twoje ustawienia, język i rodzaj Twojego urządzenia oraz jego identyfikator.',
        'Jeśli się zarejestrujesz, przechowujemy też Twój numer telefonu oraz hasło w postaci zabezpieczonej, z której nie można odczytać samego hasła.',
        'Jeśli coś kupisz, przechowujemy numer zamówienia oraz informację o tym, co kupiono. Nie przechowujemy danych Twojej karty.',
        'Zapisujemy pierwsze kroki nowych graczy, na przykład to, czy udało się dotrzeć do pierwszej walki, aby dowiedzieć się, gdzie gra jest trudna do zrozumienia.',
        'Na Twoim urządzeniu gra przechowuje ustawienia i zabezpieczony zapis, a w przeglądarce także plik cookie, po którym serwer rozpoznaje Cię jako gościa. Wszystko to znika, gdy usuniesz grę lub jej dane.',
        'Używamy tych danych, by prowadzić grę, pomagać Ci, zapobiegać oszustwom i wypełniać nasze obowiązki prawne. Nie sprzedajemy ich. Inni otrzymują tylko to, czego potrzebują do swojego zadania, na przykład sklep, w którym kupujesz.',
        'Przechowujemy Twoje dane tak długo, jak istnieje Twoje konto. Potem je usuwamy, z wyjątkiem tych, które musimy zachować na mocy prawa, takich jak potwierdzenia zakupów.',
      ],
      'Twoje prawa': [
        'Możesz zapytać nas, jakie dane o Tobie posiadamy, zażądać ich poprawienia, otrzymać ich kopię lub sprzeciwić się ich wykorzystaniu.',
        'W każdej chwili możesz usunąć swoje konto w ustawieniach. Wszystkie postępy i wszystkie dobra, także te opłacone, przepadają wtedy na zawsze.',
        'Możesz także złożyć skargę do organu ochrony danych właściwego dla Twojego miejsca zamieszkania.',
      ],
      'Prawa do gry': [
        'Gra, jej obrazy, dźwięki, teksty i programy są chronione prawem autorskim. Ta umowa nie przenosi na Ciebie żadnego z tych praw.',
        'Zachęcamy do pokazywania gry: nagrywaj swoje loty, transmituj je i udostępniaj, o ile nie sugerujesz, że to my Cię o to prosimy.',
      ],
      'Gdy coś pójdzie nie tak': [
        'Robimy wszystko, by gra działała bez usterek, ale nie możemy obiecać, że zawsze będzie dostępna lub wolna od błędów.',
        'Ponosimy pełną odpowiedzialność za szkody wyrządzone przez nas umyślnie lub wskutek rażącego niedbalstwa, za szkody na życiu, ciele i zdrowiu oraz wszędzie tam, gdzie prawo nie pozwala na jej ograniczenie. W pozostałych przypadkach odpowiadamy tylko za obowiązki, bez których umowa nie miałaby sensu, i tylko za szkody, których można było się spodziewać.',
        'Niektóre osoby dostają napadów drgawek na widok migających świateł. Jeśli kiedykolwiek Ci się to zdarzyło, zapytaj lekarza, zanim zaczniesz grać, i natychmiast przerwij grę, gdy poczujesz się źle.',
      ],
      'Zmiany i zakończenie': [
        'Jeśli będziemy musieli zmienić tę umowę, pokażemy Ci nowy tekst w grze, zanim wejdzie w życie. Jeśli się z nim nie zgadzasz, możesz zakończyć umowę, usuwając konto.',
        'Możesz zakończyć tę umowę w każdej chwili, bez podania przyczyny. My możemy ją wypowiedzieć z trzydziestodniowym wyprzedzeniem, na przykład gdy gra dobiega końca. Do tego czasu możesz korzystać z tego, co posiadasz w grze.',
        'Jeśli któraś część tej umowy okaże się nieważna, pozostałe nadal obowiązują. Stosuje się prawo kraju, w którym mamy siedzibę; obowiązują także przepisy, które chronią Cię jako konsumenta w Twoim miejscu zamieszkania.',
      ],
      Kontakt: [
        'Pytania, skargi i pomysły są mile widziane. Nasz adres znajdziesz tam, skąd pochodzi Twoja gra. Dopisz numer, który widnieje pod Twoją nazwą w ustawieniach, abyśmy mogli znaleźć Twoje konto.',
        'Czystego nieba, pilocie.',
      ],
    },
  ),
};
