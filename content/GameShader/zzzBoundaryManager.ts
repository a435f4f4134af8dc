/*
 * Builds the field when it loads, then steps the collisions and shows the ball's score each frame.
 * A touch stops the ball, or makes a new one, and lets the pointer turn; the release sends the
 * ball off where the pointer shows. The ball and zzzBallGameMgr reach the one active manager
 * through ins. Labels, pointer and health bar are null until onLoad has built them, and the ball
 * stays the owner of score and health.
 */
import {
  Component,
  director,
  label,
  type Label,
  type Node,
  part,
  type Point,
  type Prefab,
  radians,
  register,
  screen,
  sprite,
  vec,
} from 'engine';
import { cCollider } from 'client/Tool/collision/Collider';
import { collisionGroups } from 'client/Script/data/CollisionGroups';
import { CollisionTag } from './CollisionTag';
import { FieldCollider } from './FieldCollider';
import { colors } from './colors';
import { getIntersectionPoint, getIntersectionPointOfLineAndRectangle } from './crossing';
import type { zzzBall } from './zzzBall';
import { zzzTarget } from './zzzTarget';

const targets = 10;
/** Places that are tried for a target before it lies on another one. */
const attempts = 200;
/** Targets may overlap by this much. */
const slack = 10;
/** Degrees a frame. */
const turn = 5;
const caption = 'Score: ';
/** Of all that is hit: the ball is in the player's group, which meets it. */
const group = collisionGroups.indexOf('enemy_sky');

/**
 * Draws from director.chance, so that a seeded chance repeats the same field and shots.
 */
const between = (least: number, most: number) => least + director.chance.next() * (most - least);

/** Builds the field and runs the game: hold a finger down to aim, let go to shoot. */
export class zzzBoundaryManager extends Component {
  static ins: zzzBoundaryManager | null = null;

  ballPrefab: Prefab | null = null;
  /** Of walls, targets and the health bar. */
  boundarySpriteFrame = '';
  pointSpriteFrame = '';

  /** How thick the walls are. */
  bigSize = 20;
  scoreLabel: Label | null = null;
  score = 0;
  ball: zzzBall | null = null;
  pointer: Node | null = null;
  comboLabel: Label | null = null;
  combo = 0;
  healthBar: Node | null = null;

  override onLoad(): void {
    // A second manager leaves before it listens or builds, so the first stays in charge.
    if (zzzBoundaryManager.ins) return this.destroy();
    zzzBoundaryManager.ins = this;
    this.node.on('touchstart', this.onScreenTouchStart, this);
    this.node.on('touchend', this.onScreenTouchEnd, this);
    this.node.on('touchcancel', this.onScreenTouchEnd, this);
    this.createBoundariesAndRandomObjects();
    this.createPointer();
    this.createHealthBar();
  }

  override onDestroy(): void {
    // A second manager is destroyed too, and must not clear the place of the first.
    if (zzzBoundaryManager.ins === this) zzzBoundaryManager.ins = null;
  }

  override start(): void {
    // zzzBallGameMgr asks for a ball as well; whoever comes second finds a valid one and makes
    // none.
    this.initializeAndLaunchBall();
  }

  override update(dt: number): void {
    // Stepped before the score is read, so that points won in this step show in the same frame.
    cCollider.inst.update(dt);
    if (this.ball) this.setScore(this.ball.score);
  }

  /** Puts a ball into the corner, unless there is one. */
  initializeAndLaunchBall(): void {
    // destroyBall removes the node only after half a second, so a shrinking ball still holds its
    // place.
    if (this.ball?.valid) return;
    const made = this.ballPrefab!.create();
    // The walls reach 10 units into the screen. With its centre 25 from the edge and a radius of
    // 14, the ball starts 1 unit clear of them.
    made.setPosition(screen.width / 2 - 25, 25 - screen.height / 2);
    // Asked for by name because zzzBall is imported as a type only; that file imports this one,
    // and a real import would close a circle.
    this.ball = made.getComponent<zzzBall>('zzzBall');
    this.node.add(made);
    // The bar may still show the empty width of the ball before.
    this.ball!.updateHealthBar();
  }

  // --- the field ---

  createBoundariesAndRandomObjects(): void {
    const { bigSize: thick } = this;
    const { width, height } = screen;
    const wall = (name: string, size: [number, number], x: number, y: number) => {
      const made = this.createBoundaryNode(name, { x: size[0], y: size[1] }, CollisionTag.BOUNDARY);
      made.setPosition(x, y);
      this.node.add(made);
    };
    // Each wall is centred on an edge of the screen, with half its thickness outside. The ball
    // picks its rebound by these names.
    wall('TopBoundary', [width, thick], 0, height / 2);
    wall('BottomBoundary', [width, thick], 0, -height / 2);
    wall('LeftBoundary', [thick, height], -width / 2, 0);
    wall('RightBoundary', [thick, height], width / 2, 0);
    for (let i = 0; i < targets; i++) this.createRandomStaticObject(this.boundarySpriteFrame);
    this.createScoreLabel();
    this.createComboLabel();
  }

  createBoundaryNode(
    name: string,
    { x, y }: Point,
    tag: CollisionTag,
    picture = this.boundarySpriteFrame,
  ): Node {
    // Collider and picture get the same size, so that what is seen is what is hit.
    const collider = part(FieldCollider, { tag, size: vec(x, y, 1) });
    return sprite(name, { picture, kind: 'sliced', width: x, height: y, group, with: [collider] });
  }

  createRandomStaticObject(picture?: string): void {
    const size = this.getRandomSize();
    const made = this.createBoundaryNode('StaticObject', size, CollisionTag.STATIC_OBJECT, picture);
    made.addComponent(new zzzTarget());
    // The new target isn't in the field yet, so it can't count as its own neighbour; once added,
    // it counts for the next.
    made.setPosition(this.findPlace(size));
    this.node.add(made);
  }

  private findPlace(size: Point): Point {
    const others = this.node.getComponentsInChildren(zzzTarget).map((target) => target.node);
    // Taken means overlapping by more than the slack on both axes. Two targets 60 wide need
    // centres 50 apart, (60 + 60) / 2 - 10, to be free of each other sideways.
    const isTaken = ({ x, y }: Point) =>
      others.some(
        (other) =>
          Math.abs(x - other.x) < (size.x + other.width) / 2 - slack &&
          Math.abs(y - other.y) < (size.y + other.height) / 2 - slack,
      );
    // The size is taken off the room first, so the whole target stays on the screen: at 750 wide,
    // a target of 50 gets an x from -350 to 350 and reaches 375 at most.
    const roll = () => ({
      x: (director.chance.next() - 0.5) * (screen.width - size.x),
      y: (director.chance.next() - 0.5) * (screen.height - size.y),
    });
    let place = roll();
    // After the last attempt the place is used even if taken, so a crowded field can't loop
    // forever.
    for (let i = 1; i < attempts && isTaken(place); i++) place = roll();
    return place;
  }

  getRandomSize(leastWidth = 10, mostWidth = 100, leastHeight = 10, mostHeight = 100): Point {
    return { x: between(leastWidth, mostWidth), y: between(leastHeight, mostHeight) };
  }

  // --- what is shown ---

  createScoreLabel(): void {
    this.scoreLabel = this.addLabel('ScoreLabel', `${caption}0`, 50, 0xffffff);
  }

  createComboLabel(): void {
    this.comboLabel = this.addLabel('ComboLabel', 'combo: 0', 100, colors.highlight);
  }

  private addLabel(name: string, text: string, down: number, color: number): Label {
    return this.node
      .add(label(name, { text, size: 24, color, anchorX: 0, ...cornerBelow(down) }))
      .getComponent('Label')!;
  }

  createPointer(): void {
    // Balls and later targets are added after the pointer, and zIndex keeps it above them.
    this.pointer = this.node.add(
      sprite('pointer', { picture: this.pointSpriteFrame, active: false, zIndex: 1 }),
    );
  }

  createHealthBar(): void {
    const bar = {
      picture: this.boundarySpriteFrame,
      kind: 'sliced',
      width: 100,
      height: 20,
      anchorX: 0,
    } as const;
    // Anchored at the left, it shrinks towards that side, while the back keeps the 100 units of
    // full health.
    this.healthBar = sprite('HealthBar', { ...bar, color: colors.red });
    this.node.add(
      sprite('healthBack', { ...bar, color: colors.empty, ...cornerBelow(150) }, [this.healthBar]),
    );
  }

  setScore(score: number): void {
    this.score = score;
    this.scoreLabel!.text = `${caption}${score}`;
  }

  setCombo(combo: number): void {
    this.combo = combo;
    this.comboLabel!.text = combo > 0 ? `combo: ${combo}` : '';
  }

  // --- aiming ---

  /** The ball stops and is aimed. When it is used up, a new one comes. */
  onScreenTouchStart(): void {
    this.initializeAndLaunchBall();
    this.ball!.setVelocity({ x: 0, y: 0 });
    this.pointer!.setPosition(this.ball!.node);
    // The angle isn't reset, so aiming goes on from where the last shot left the pointer.
    this.pointer!.active = true;
    this.schedule(this.updatePointer);
  }

  /**
   * Kept as a field so that schedule and unschedule get the very same function, with this bound to
   * it.
   */
  readonly updatePointer = (): void => {
    // Turns clockwise; 72 calls make a full circle.
    if (this.pointer!.active) this.pointer!.angle -= turn;
  };

  onScreenTouchEnd(): void {
    this.unschedule(this.updatePointer);
    // The arrow points up at angle 0, hence the 90: a pointer at -90 gives 0, a shot to the right.
    const angle = radians(this.pointer!.angle + 90);
    // Only one part of the drawn velocity serves as the speed, so shots go at about 566 to 1061: a
    // draw of 1000 gives 707.
    const { y: speed } = this.getRandomLaunchVelocity();
    // The ball may have finished shrinking during the aiming; then the release only hides the
    // pointer, and the next touch brings a new ball.
    if (this.ball?.valid) this.ball.setVelocity({ x: speed * Math.cos(angle), y: speed * Math.sin(angle) });
    this.pointer!.active = false;
  }

  getRandomLaunchVelocity(): Point {
    const speed = between(800, 1500);
    return { x: speed * Math.SQRT1_2, y: speed * Math.SQRT1_2 };
  }

  readonly getIntersectionPoint = getIntersectionPoint;
  readonly getIntersectionPointOfLineAndRectangle = getIntersectionPointOfLineAndRectangle;
}

/** So far below the top left corner. */
const cornerBelow = (down: number): Point => ({ x: 50 - screen.width / 2, y: screen.height / 2 - down });

register('zzzBoundaryManager', zzzBoundaryManager);
