/*
 * Supplies the Spanish user agreement, which the player accepts by ticking the box on the login
 * screen. The title is a plain string, while the body comes from sections, which receives the
 * introduction first and then the headings with their paragraphs. Both end up as ordinary entries
 * in the Spanish language object, next to the short labels of the other groups. The text addresses
 * the player as "tú" throughout, and added paragraphs should keep to that.
 */
import { sections, type Texts } from '../Texts';

/**
 * Each heading maps to an array with one string per paragraph, even where there are only two, so a
 * new paragraph is a new array element and not a longer string. Compras stands without quotes
 * because it is a valid identifier; headings with spaces need them. Repeating a heading in the
 * same object is a compile error, so add to the existing list instead. "Tus datos" lists in seven
 * paragraphs what is kept and why, including the phone number, a protected form of the password,
 * order numbers and the guest cookie in browsers. Storing anything more means extending that list
 * here and in en_ph.
 */
export const agreement: Texts = {
  loginTipsUI_title: 'Acuerdo de usuario',
  loginTipsUI_txt: sections(
    'Te damos la bienvenida a Corvane Strike. Este acuerdo es entre tú y el operador del servidor en el que juegas (“nosotros”). Dice qué puedes esperar de nosotros, qué esperamos de ti y qué pasa con tus datos. Léelo antes de jugar. Al marcar la casilla de la pantalla de entrada, lo aceptas.',
    {
      'El juego': [
        'Corvane Strike es un juego en línea. Necesitas un dispositivo que pueda ejecutarlo y una conexión a internet. Lo que cobre tu proveedor por esa conexión corre por tu cuenta.',
        'Te damos un derecho personal a jugar. Es gratuito, no es exclusivo, no puedes cederlo y termina con este acuerdo.',
        'Seguimos trabajando en el juego. Los niveles, aviones, equipo, precios y recompensas pueden cambiar, y puede haber funciones que aparezcan o desaparezcan. Cuidamos de que esos cambios sean justos para todos los jugadores.',
        'De vez en cuando los servidores necesitan mantenimiento. Siempre que podemos, lo anunciamos antes en el juego.',
      ],
      'Tu cuenta': [
        'Puedes jugar como invitado. Tu cuenta de invitado se guarda solo en tu dispositivo: si borras el juego o sus datos, o pierdes el dispositivo, nadie puede recuperarla.',
        'Para proteger tu progreso, vincula tu cuenta en los ajustes. Desde entonces entrarás con tu número de teléfono y una contraseña.',
        'No compartas tu contraseña con nadie y elige una que no uses en ningún otro sitio. Lo que se haga con tu cuenta se considera hecho por ti, salvo que nos avises a tiempo de que otra persona se ha apoderado de ella.',
        'Una cuenta pertenece a una sola persona. No puedes venderla, comprarla, alquilarla ni regalarla.',
      ],
      'Jugadores jóvenes': [
        'Si aún no eres mayor de edad donde vives, pide a tus padres o tutores que lean este acuerdo contigo. Solo puedes jugar si ellos están de acuerdo.',
        'Cada compra de un menor necesita el permiso de un padre, madre o tutor. Los padres pueden desactivar o proteger las compras en los ajustes del dispositivo.',
        'Haz pausas. Un avión que espera en el hangar no pierde nada.',
      ],
      'Juego limpio': [
        'Juega al juego tal como es. No se permiten programas que jueguen por ti, cambien el juego, lean o alteren lo que envía, o lo aceleren.',
        'Si encuentras un fallo que te da ventaja, avísanos y no lo uses. Agradecemos cada aviso.',
        'Otros ven tu nombre en las clasificaciones. No debe insultar ni amenazar a nadie, infringir la ley ni fingir que eres otra persona o uno de nosotros.',
        'Si incumples estas reglas podemos advertirte, retirar lo que se ganó con trampas, cambiar tu nombre o bloquear tu cuenta por un tiempo. En casos graves, o si se repite, podemos cerrar la cuenta para siempre. Te diremos por qué, y puedes pedirnos que revisemos la decisión.',
      ],
      'Oro, diamantes y otros bienes': [
        'El oro, los diamantes, los aviones, el equipo, los fragmentos y todos los demás bienes existen solo en el juego. Tienes derecho a usarlos allí. No son dinero, y no pagamos nada por ellos.',
        'Los bienes no se pueden pasar a otras cuentas o servidores, ni se pueden comerciar fuera del juego.',
        'Las cajas contienen bienes que salen al azar. Las probabilidades de cada caja se muestran a su lado antes de que la abras. Algunas cajas garantizan cierta calidad tras un número de tiradas; ese número también se muestra.',
      ],
      Compras: [
        'Algunos bienes se pueden comprar con dinero real. El precio completo se muestra antes de que confirmes. De la compra se encarga la tienda o el servicio de pago que elijas, con sus propias condiciones.',
        'Los bienes que has pagado se entregan al momento. Si algo que pagaste no llega, reinicia el juego con una buena conexión. Si sigue sin aparecer, envíanos el número de pedido y lo arreglaremos.',
        'Donde la ley te da derecho a desistir de una compra, lo conservas. Al pedir la entrega inmediata puedes perder ese derecho en cuanto lleguen los bienes; lo indicamos donde corresponde.',
        'Nunca envíes a nadie los datos de tu tarjeta por correo electrónico ni en el juego. Allí no los pedimos.',
      ],
      'Videos y publicidad': [
        'Algunas recompensas se consiguen viendo un video. Nunca estás obligado a verlo.',
        'De lo que muestran los videos responden los anunciantes. Si un video te molesta o te parece ilegal, dínoslo.',
      ],
      'Tus datos': [
        'Para que el juego funcione tratamos: el número de tu cuenta, tu nombre en el juego, tu progreso, lo que tienes en el juego, tus ajustes, el idioma y el tipo de tu dispositivo, y un identificador del dispositivo.',
        'Si te registras, guardamos también tu número de teléfono y una forma protegida de tu contraseña, de la que no se puede leer la contraseña misma.',
        'Si compras algo, guardamos el número de pedido y lo que se compró. No guardamos los datos de tu tarjeta.',
        'Registramos los primeros pasos de los jugadores nuevos, por ejemplo si llegaron a la primera batalla, para saber dónde cuesta entender el juego.',
        'En tu dispositivo, el juego guarda tus ajustes y una partida protegida, y en un navegador también una cookie con la que el servidor te reconoce como invitado. Todo desaparece cuando borras el juego o sus datos.',
        'Usamos estos datos para que el juego funcione, para ayudarte, para impedir trampas y para cumplir la ley. No los vendemos. Otros reciben solo lo que necesitan para su tarea, por ejemplo la tienda en la que compras.',
        'Guardamos tus datos mientras exista tu cuenta. Después los borramos, salvo lo que la ley nos obliga a guardar, como los registros de compras.',
      ],
      'Tus derechos': [
        'Puedes preguntarnos qué datos tuyos tenemos, pedir que los corrijamos, recibir una copia u oponerte a su uso.',
        'Puedes hacer que se elimine tu cuenta en cualquier momento en los ajustes. Todo el progreso y todos los bienes se pierden entonces para siempre, también los que hayas pagado.',
        'También puedes reclamar ante la autoridad de protección de datos del lugar donde vives.',
      ],
      'Derechos sobre el juego': [
        'El juego, sus imágenes, sonidos, textos y programas están protegidos por derechos de autor. Este acuerdo no te transfiere ninguno de esos derechos.',
        'Puedes mostrar el juego: graba tus vuelos, transmítelos y compártelos, siempre que no des a entender que te lo hemos pedido.',
      ],
      'Si algo sale mal': [
        'Hacemos lo posible por que el juego funcione sin fallos, pero no podemos prometer que esté siempre disponible o libre de errores.',
        'Respondemos plenamente de los daños que causemos a propósito o por negligencia grave, de los daños a la vida, el cuerpo y la salud, y donde la ley no permita un límite. En lo demás respondemos solo de los deberes sin los que el acuerdo no tendría sentido, y solo de daños previsibles.',
        'Algunas personas sufren convulsiones al ver luces que parpadean. Si alguna vez te ha pasado, consulta a un médico antes de jugar, y para enseguida si te sientes mal.',
      ],
      'Cambios y final': [
        'Si tenemos que cambiar este acuerdo, te mostramos el texto nuevo en el juego antes de que entre en vigor. Si no estás de acuerdo, puedes terminar el acuerdo eliminando tu cuenta.',
        'Puedes terminar este acuerdo en cualquier momento, sin dar motivos. Nosotros podemos terminarlo con un aviso de treinta días, por ejemplo cuando el juego llegue a su fin. Hasta entonces puedes usar lo que tengas en el juego.',
        'Si una parte de este acuerdo resulta no ser válida, el resto sigue en pie. Se aplica la ley del país en el que estamos establecidos; también se aplican las normas que te protegen como consumidor donde vives.',
      ],
      'Habla con nosotros': [
        'Las preguntas, quejas e ideas son bienvenidas. Encontrarás nuestra dirección donde conseguiste el juego. Añade el número que aparece bajo tu nombre en los ajustes, para que podamos encontrar tu cuenta.',
        'Cielos despejados, piloto.',
      ],
    },
  ),
};
