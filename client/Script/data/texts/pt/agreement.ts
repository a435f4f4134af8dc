/*
 * Supplies the Portuguese terms of use as two texts, a title and one long body. The opening
 * paragraph and the headed lists go through sections, which returns the body that is stored under
 * loginTipsUI_txt. The thirteen headings and their paragraphs follow the same order as the Polish
 * agreement, so the two can be compared paragraph by paragraph. A clause changed in one language
 * therefore has an exact counterpart to change in the other.
 */
import { sections, type Texts } from '../Texts';

/**
 * The wording follows Brazilian usage, such as tela and celular, and addresses the player as você.
 * The opening paragraph says that ticking the box on the login screen accepts the terms, so it
 * depends on that box being there. The data section lists what is stored, including the device
 * identifier, the order number and the browser cookie; storing something new means extending that
 * list. Curly quotes around “nós” do not end the single-quoted string, whereas a straight
 * apostrophe in the text would need escaping. A repeated heading would be the same object key
 * twice, which TypeScript rejects.
 */
export const agreement: Texts = {
  loginTipsUI_title: 'Termos de Uso',
  loginTipsUI_txt: sections(
    'Boas-vindas ao Corvane Strike. Estes Termos de Uso são um contrato entre você e o operador do servidor em que você joga (“nós”). Eles dizem o que você pode esperar de nós, o que esperamos de você e o que acontece com os seus dados. Leia-os antes de jogar. Ao marcar a caixa na tela de entrada, você os aceita.',
    {
      'O jogo': [
        'Corvane Strike é um jogo on-line. Você precisa de um dispositivo capaz de rodá-lo e de uma conexão com a internet. O que o seu provedor cobra por essa conexão fica por sua conta.',
        'Concedemos a você um direito pessoal de jogar. Ele é gratuito, não é exclusivo, não pode ser repassado a outra pessoa e termina com este contrato.',
        'Continuamos trabalhando no jogo. Fases, aviões, equipamentos, preços e recompensas podem mudar, e funções podem surgir ou deixar de existir. Cuidamos para que essas mudanças sejam justas com todos os jogadores.',
        'De tempos em tempos, os servidores precisam de manutenção. Sempre que possível, avisamos no jogo com antecedência.',
      ],
      'Sua conta': [
        'Você pode jogar como convidado. A conta de convidado fica guardada somente no seu dispositivo: se você apagar o jogo ou os dados dele, ou perder o dispositivo, ninguém poderá recuperá-la.',
        'Para proteger o seu progresso, vincule a sua conta nas configurações. A partir daí, você entra com o seu número de celular e uma senha.',
        'Não revele a sua senha a ninguém e escolha uma que você não use em nenhum outro lugar. O que for feito com a sua conta será considerado feito por você, a menos que você nos avise a tempo de que outra pessoa se apoderou dela.',
        'Cada conta pertence a uma única pessoa. Não é permitido vendê-la, comprá-la, alugá-la nem cedê-la.',
      ],
      'Jogadores menores de idade': [
        'Se você ainda não atingiu a maioridade no lugar onde vive, peça aos seus pais ou responsáveis que leiam este contrato com você. Você só pode jogar se eles concordarem.',
        'Cada compra feita por menores exige o consentimento do pai, da mãe ou do responsável. Os pais podem desativar ou proteger as compras nas configurações do dispositivo.',
        'Faça pausas. Um avião que espera no hangar não perde nada.',
      ],
      'Jogo limpo': [
        'Jogue o jogo como ele é. Não são permitidos programas que joguem por você, que modifiquem ou acelerem o jogo, nem que leiam ou alterem o que ele envia.',
        'Se você encontrar uma falha que lhe dê vantagem, avise-nos e não a use. Agradecemos cada aviso.',
        'O seu nome aparece para outras pessoas nos rankings. Ele não pode ofender nem ameaçar ninguém, violar a lei, nem dar a entender que você é outra pessoa ou faz parte da nossa equipe.',
        'Se você desrespeitar estas regras, poderemos advertir você, retirar o que foi obtido de forma desleal, mudar o seu nome ou bloquear a sua conta por um tempo. Em casos graves ou de reincidência, poderemos encerrar a conta definitivamente. Informamos o motivo, e você pode pedir que a decisão seja revista.',
      ],
      'Ouro, diamantes e outros bens': [
        'Ouro, diamantes, aviões, equipamentos, fragmentos e todos os outros bens existem somente no jogo. Você tem o direito de usá-los ali. Eles não são dinheiro, e não pagamos nada por eles.',
        'Os bens não podem ser transferidos para outras contas ou outros servidores, nem negociados fora do jogo.',
        'As caixas contêm bens sorteados. As chances de cada caixa são mostradas ao lado dela, antes que você a abra. Algumas caixas garantem determinada qualidade após um número de sorteios; esse número também é mostrado.',
      ],
      Compras: [
        'Alguns bens podem ser comprados com dinheiro de verdade. O preço total é mostrado antes da sua confirmação. A compra em si é processada pela loja ou pelo serviço de pagamento que você escolher, conforme os termos próprios deles.',
        'Os bens pagos são entregues imediatamente. Se algo que você pagou não chegar, reinicie o jogo com a conexão funcionando. Se ainda assim estiver faltando, envie-nos o número do pedido e resolveremos o problema.',
        'Quando a lei lhe dá o direito de se arrepender de uma compra, você o mantém. Ao pedir a entrega imediata, você pode perder esse direito assim que os bens chegarem; avisamos sempre que for o caso.',
        'Nunca envie a ninguém os dados do seu cartão por e-mail ou pelo jogo. Nós não os pedimos por esses meios.',
      ],
      'Vídeos e publicidade': [
        'Algumas recompensas podem ser obtidas assistindo a um vídeo. Você nunca é obrigado a assistir.',
        'O conteúdo dos vídeos é de responsabilidade dos anunciantes. Se um vídeo incomodar você ou parecer ilegal, avise-nos.',
      ],
      'Seus dados': [
        'Para operar o jogo, tratamos: o número da sua conta, o seu nome no jogo, o seu progresso, o que você possui no jogo, as suas configurações, o idioma e o tipo do seu dispositivo e um identificador do dispositivo.',
        'Se você se cadastrar, guardamos também o seu número de celular e uma forma protegida da sua senha, a partir da qual não é possível ler a senha em si.',
        'Se você comprar algo, guardamos o número do pedido e o que foi comprado. Não guardamos os dados do seu cartão.',
        'Registramos os primeiros passos dos novos jogadores, por exemplo se chegaram à primeira batalha, para descobrir em que pontos o jogo é difícil de entender.',
        'No seu dispositivo, o jogo guarda as suas configurações e um arquivo de progresso protegido e, no navegador, também um cookie com o qual o servidor reconhece você como convidado. Tudo desaparece quando você apaga o jogo ou os dados dele.',
        'Usamos esses dados para operar o jogo, ajudar você, impedir trapaças e cumprir as nossas obrigações legais. Não os vendemos. Terceiros recebem apenas o necessário para a sua tarefa, como a loja em que você compra.',
        'Guardamos os seus dados enquanto a sua conta existir. Depois disso, nós os apagamos, exceto o que a lei nos obriga a guardar, como os registros de compras.',
      ],
      'Seus direitos': [
        'Você pode perguntar quais dados temos sobre você, pedir a correção deles, receber uma cópia ou opor-se ao seu uso.',
        'Você pode pedir a exclusão da sua conta a qualquer momento nas configurações. Todo o progresso e todos os bens são então perdidos para sempre, inclusive os que você pagou.',
        'Você também pode apresentar uma reclamação à autoridade de proteção de dados do lugar onde vive.',
      ],
      'Direitos sobre o jogo': [
        'O jogo, suas imagens, seus sons, seus textos e seus programas são protegidos por direitos autorais. Este contrato não transfere nenhum desses direitos a você.',
        'Você pode mostrar o jogo à vontade: grave os seus voos, transmita-os e compartilhe-os, desde que não dê a entender que fomos nós que pedimos.',
      ],
      'Se algo der errado': [
        'Fazemos o possível para manter o jogo funcionando sem falhas, mas não podemos prometer que ele estará sempre disponível ou livre de erros.',
        'Respondemos integralmente pelos danos que causarmos intencionalmente ou por culpa grave, pelos danos à vida, ao corpo e à saúde, e sempre que a lei não permitir limitação. Nos demais casos, respondemos apenas por obrigações sem as quais o contrato não faria sentido, e apenas por danos previsíveis.',
        'Algumas pessoas têm convulsões ao ver luzes piscando. Se isso já aconteceu com você, consulte um médico antes de jogar e pare imediatamente se passar mal.',
      ],
      'Mudanças e término': [
        'Se precisarmos mudar este contrato, mostraremos o novo texto no jogo antes que ele entre em vigor. Se você não concordar, pode encerrar o contrato excluindo a sua conta.',
        'Você pode encerrar este contrato a qualquer momento, sem dar motivo. Nós podemos encerrá-lo com aviso prévio de trinta dias, por exemplo quando o jogo chegar ao fim. Até lá, você pode usar o que possui no jogo.',
        'Se uma parte deste contrato for inválida, o restante continua valendo. Aplica-se a lei do país em que temos sede; aplicam-se também as regras que protegem você como consumidor no lugar onde vive.',
      ],
      'Fale com a gente': [
        'Perguntas, reclamações e ideias são bem-vindas. Você encontra o nosso endereço no lugar em que obteve o jogo. Informe também o número que aparece abaixo do seu nome nas configurações, para que possamos encontrar a sua conta.',
        'Céu limpo, piloto.',
      ],
    },
  ),
};
